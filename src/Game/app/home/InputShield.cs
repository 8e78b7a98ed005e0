/// <summary>Takes the pointer everywhere while the map waits for something outside.</summary>
public static class InputShield
{
    public const string Path = VZ_UIManager.RESOURCE_UIPATH + "XQ_BlockInputShield";

    private const float HiddenFor = 0.3f, FadeTime = 0.25f;

    /// <summary>Its children show that something goes on. They come late, so that a short wait doesn't flash.</summary>
    public static SceneObject Template() => Kit.Backdrop().Hidden()
        .With(new CanvasGroup())
        .Plays(new Clip("appear", HiddenFor + FadeTime).Fade("", (HiddenFor, 0), (HiddenFor + FadeTime, 1)))
        .Holding(Kit.Shield(showsWait: true));
}
