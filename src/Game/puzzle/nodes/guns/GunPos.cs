/// <summary>One shot of a water gun that waits for its turn.</summary>
/// <param name="isSuper">The gun went off together with another item: it shoots in all directions.</param>
/// <param name="type">What it makes of tiles; a shot to one side always makes rockets.</param>
public readonly record struct GunPos(QZ_NerraBlockInstance center, NodeType type, bool isSuper);
