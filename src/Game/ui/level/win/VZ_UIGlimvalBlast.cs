/// <summary>The fireworks of a won level, with their hint in the player's language.</summary>
public sealed class VZ_UIGlimvalBlast : Component
{
    public required Skeleton Skeleton { get; init; }

    protected override void HandleStarted() => Skeleton.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
}
