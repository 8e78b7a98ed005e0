/// <summary>Three pages that show the rules in motion.</summary>
public sealed partial class VZ_UIHowToPlay : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_HowToPlayView";

    private const float PageWidth = 950, SlideTime = 0.5f;

    /// <summary>The page to show next; the first one is 0.</summary>
    private int _index;

    /// <summary>Holds the pages side by side.</summary>
    public required SceneObject MovePart { get; init; }
    public required SceneObject NextBtn { get; init; }

    /// <summary>Closes the view, on the last page.</summary>
    public required SceneObject QuickBtn { get; init; }

    /// <summary>The lit lamp that marks the page in view.</summary>
    public required SceneObject PageLamp { get; init; }

    public override void Show()
    {
        base.Show();
        MovePart.Position = Vector3.Zero;
        _index = 1;
        (NextBtn.Active, QuickBtn.Active) = (true, false);
    }

    public void ShowNext()
    {
        ToggleButtonActive(false);
        PageLamp.LocalMoveXTo((_index - 1) * LampSpacing, SlideTime).Ease(Ease.InOutCubic);
        MovePart.LocalMoveTo(new(_index * -PageWidth, 0, 0), SlideTime).Ease(Ease.InOutCubic).OnComplete(() =>
        {
            ToggleButtonActive(true);
            _index++;
        });
        if (_index > 1)
            (NextBtn.Active, QuickBtn.Active) = (false, true);
    }
}
