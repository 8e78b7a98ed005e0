/// <summary>The orders of canvases within their sorting layer, from back to front.</summary>
public static class CanvasOrder
{
    // A level, in the default layer. The board and its nodes lie between the dim of a power and the click mask.
    public const int Background = -10, PowerDim = -5, ClickMask = 61, Display = 62, LessonOutline = 63, Shadows = 65, Effects = 70, Highlight = 71;

    // The map: its bars in the default layer, and what flies or shields above the panels.
    public const int MapBars = 50, MapHighlight = 1000;

    // The top layer.
    public const int Gallery = 80;

    // The layer of the panels: in front of all of them.
    public const int Blocking = 90;

    // The overlay layer.
    public const int Consent = 5, DeveloperPanel = 10, StandIns = 20;
}
