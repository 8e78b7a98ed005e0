/// <summary>Stacks the icons among its children from its own place downwards. When one shows nothing, those below it slide up.</summary>
public sealed class IconColumn : Component
{
    private const float Spacing = 214, Briskness = 12;

    /// <summary>Icons decide in their first frames whether they show, and nobody should see them sort themselves.</summary>
    private const int FramesWithoutSliding = 3;

    private int shownIn;

    protected override void HandleEnabled()
    {
        shownIn = Time.Frame;
        Place(1);
    }

    protected override void HandleLateFrame() => Place(Time.Frame - shownIn < FramesWithoutSliding ? 1 : 1 - MathF.Exp(-Briskness * Time.Delta));

    /// <param name="part">Of the way that each icon still has to go.</param>
    private void Place(float part)
    {
        var y = 0f;
        for (var i = 0; i < Object.ChildCount; i++)
        {
            var icon = Object.Child(i);
            var shows = icon.GetInChildren<Graphic>() != null;
            icon.At(0, shows && MathF.Abs(icon.Position.Y - y) > 0.5f ? float.Lerp(icon.Position.Y, y, part) : y);
            if (shows)
                y -= Spacing;
        }
    }
}
