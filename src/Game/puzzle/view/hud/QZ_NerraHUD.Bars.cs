namespace Quarvel.UI;

/// <summary>The two bars: how they fit the screen, leave it and come back.</summary>
public sealed partial class QZ_NerraHUD
{
    private const float BarTime = 0.6f;
    private const float UpperBarWay = 450, LowerBarWay = 350;

    // The upper bar hangs from the edge of the screen and must not swing away from it.
    private static readonly Curve barArrives = new() { (0, 0), (0.3f, 0.7f), (1, 1) };
    private static readonly Curve barLeaves = new() { (0, 0), (0.6f, 0.3f), (1, 1) };

    private Vector3 leftBarPlace, rightBarPlace;

    private static float NotchWay => IPhoneXSafeAreaAdaptor.IsNotchScreen() ? IPhoneXSafeAreaAdaptor.F_NOTCH_DISTANCE : 0;

    private void HideBars()
    {
        leftBar.LocalMoveYTo(leftBarPlace.Y + UpperBarWay + NotchWay, BarTime).Ease(barLeaves);
        rightBar.LocalMoveYTo(rightBarPlace.Y - LowerBarWay - NotchWay, BarTime).Ease(barLeaves);
    }

    /// <summary>Back from wherever they are.</summary>
    private void ShowBars()
    {
        leftBar.LocalMoveTo(leftBarPlace, BarTime).Ease(barArrives);
        rightBar.LocalMoveTo(rightBarPlace, BarTime).Ease(barArrives);
    }

    /// <summary>The scene begins without the bars.</summary>
    private void BringBars()
    {
        leftBar.Position += new Vector3(0, UpperBarWay, 0);
        rightBar.Position -= new Vector3(0, LowerBarWay, 0);
        ShowBars();
    }

    private void OnHideInspectorBar(OnHideInspectorBarEvent e) => HideBars();

    private void OnShowInspectorBar(OnShowInspectorBarEvent e) => ShowBars();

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
