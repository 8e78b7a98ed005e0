namespace Quarvel.UI;

/// <summary>The two bars: how they fit the screen, leave it and come back.</summary>
public sealed partial class QZ_NerraHUD
{
    private const float BarTime = 0.6f;
    private const float UpperBarWay = 450, LowerBarWay = 350;

    private static readonly Curve barLeaves = new() { (0, 0), (0.25f, -0.03f), (1, 1) };

    private Vector3 leftBarPlace, rightBarPlace;

    private void HideBars()
    {
        var more = IPhoneXSafeAreaAdaptor.IsNotchScreen() ? IPhoneXSafeAreaAdaptor.F_NOTCH_DISTANCE : 0;
        leftBar.LocalMoveYTo(leftBarPlace.Y + UpperBarWay + more, BarTime).Ease(barLeaves);
        rightBar.LocalMoveYTo(rightBarPlace.Y - LowerBarWay - more, BarTime).Ease(barLeaves);
    }

    private void OnHideInspectorBar(OnHideInspectorBarEvent e) => HideBars();

    private void OnShowInspectorBar(OnShowInspectorBarEvent e)
    {
        leftBar.LocalMoveTo(leftBarPlace, BarTime).Ease(Ease.OutBack);
        rightBar.LocalMoveTo(rightBarPlace, BarTime).Ease(Ease.OutBack);
    }

    /// <summary>On a screen of 4 to 3 the bars are smaller and stand further out.</summary>
    private void AdaptToScreen()
    {
        var screen = Host.Current.Screen;
        if (Object.GetInParents<CanvasScaler>() is { } scaler)
            scaler.Match = scaler.ReferenceSize.Y * screen.Width < scaler.ReferenceSize.X * screen.Height ? 0 : 1;
        if (Math.Abs((double)screen.Height / screen.Width - 0.75) < 0.1)
        {
            leftBar.Scale = new Vector3(0.6f);
            leftBar.Position -= new Vector3(10, 0, 0);
            rightBar.Scale = new Vector3(0.7f);
            rightBar.Position += new Vector3(10, 0, 0);
        }
        (leftBarPlace, rightBarPlace) = (leftBar.Position, rightBar.Position);
    }
}
