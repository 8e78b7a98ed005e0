/// <summary>On a very wide screen, keeps the picture at 2.1 to 1 between bars at its sides.</summary>
public sealed class IPhoneXSafeAreaAdaptor : Component
{
    public const float F_NOTCH_DISTANCE = 100;

    private const float ASPECT_RATIO_THRESHOLD = 2.1f, STANDARD_RATIO = 1.7777778f;
    private const float STARNDARD_WIDTH = 1920, STANDARD_HEIGHT = 1080;

    public static readonly Vector3 VEC3_NOTCH_DISTANCE = new(F_NOTCH_DISTANCE, 0, 0);

    /// <summary>The part of the screen that the camera would fill. The window always shows the whole picture.</summary>
    public Rect Viewport { get; private set; } = new(Vector2.Zero, Vector2.One);

    // Width by height, so a portrait screen is never wide.
    private static float Aspect => Host.Current.Screen.Width / Host.Current.Screen.Height;
    private static float SideBars => (Aspect - ASPECT_RATIO_THRESHOLD) / Aspect;

    public static bool IsNotchScreen() => Aspect >= ASPECT_RATIO_THRESHOLD;

    public static float ReverseScaleFactor() => Aspect > ASPECT_RATIO_THRESHOLD ? 1 / (1 - SideBars) : 1;

    public static int GetScreenWidthPixel() =>
        (int)(Aspect <= ASPECT_RATIO_THRESHOLD ? STARNDARD_WIDTH : STARNDARD_WIDTH / Aspect * ASPECT_RATIO_THRESHOLD);

    public static int GetScreenHeightPixel() =>
        (int)(Aspect > ASPECT_RATIO_THRESHOLD ? STANDARD_HEIGHT / Aspect * STANDARD_RATIO : STARNDARD_WIDTH / Aspect);

    /// <summary>Never: a desktop has no model name.</summary>
    public static bool IsIphoneX() => false;

    public void StopAdaptor() => Viewport = new Rect(Vector2.Zero, Vector2.One);

    protected override void HandleCreated()
    {
        if (IsNotchScreen())
            Viewport = new Rect(new Vector2(SideBars / 2, 0), new Vector2(1 - SideBars, 1));
    }
}
