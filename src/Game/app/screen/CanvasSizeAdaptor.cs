/// <summary>Fills a very wide screen.</summary>
public sealed class CanvasSizeAdaptor : Component
{
    private const float ASPECT_RATIO_THRESHOLD = 2;

    /// <summary>
    /// Measured once, at creation. A ratio of exactly 2, such as 2160 by 1080, keeps its size.
    /// </summary>
    protected override void HandleCreated()
    {
        var screen = Host.Current.Screen;
        if (screen.Width / screen.Height > ASPECT_RATIO_THRESHOLD)
            Object.Size = screen.Size;
    }
}
