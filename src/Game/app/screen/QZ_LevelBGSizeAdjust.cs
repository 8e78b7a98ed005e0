/// <summary>Widens a background on a screen taller than the reference screen, so that it still fills it.</summary>
public sealed class QZ_LevelBGSizeAdjust : Component
{
    private static readonly Vector2 designResolution = new(1080, 1920);

    private Vector2 originSize;

    public required Image bg { get; init; }

    public void Resize()
    {
        var screen = Host.Current.Screen;
        var ratio = designResolution.X * screen.Height / (designResolution.Y * screen.Width);
        if (ratio > 1)
            bg.Object.Size = originSize with { X = originSize.X * ratio };
        bg.KeepsAspect = true;
    }

    protected override void HandleStarted()
    {
        originSize = bg.Object.Size;
        Resize();
    }
}
