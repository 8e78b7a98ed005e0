/// <summary>A chain of fairground lamps.</summary>
public sealed class Lamps : Graphic
{
    private const float StepTime = 0.28f, GlowSize = 2.3f;

    private static readonly Color dark = "#E8B070", glowing = "#FFE98AA0";

    private readonly Sprite? lamp = Kit.Art("curtain-lamp"), glow = Kit.Art("glow");

    public Lamps() => TakesPointer = false;

    /// <summary>In the order of the chain.</summary>
    public required Vector2[] Places { get; init; }

    public float Size { get; set; } = 64;

    /// <summary>Every third lamp is dark, and the gaps run along the chain.</summary>
    public bool Chase { get; init; } = true;

    protected override void Draw(Painter painter)
    {
        if (lamp == null || glow == null || Size <= 0)
            return;
        var gap = (int)(Time.Now / StepTime) % 3;
        for (var i = 0; i < Places.Length; i++)
        {
            var isLit = !Chase || i % 3 != gap;
            if (isLit)
                painter.Picture(glow, Places[i], new Vector2(Size * GlowSize), 0, glowing);
            painter.Picture(lamp, Places[i], new Vector2(Size), 0, isLit ? Color.White : dark);
        }
    }
}
