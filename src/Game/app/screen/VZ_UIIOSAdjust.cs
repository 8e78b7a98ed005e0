/*
 * Takes the review-mode flag at creation and uses it at start to choose among the map backgrounds
 * and curtain sprites. The player's region counts only while that flag is off. The shift of the
 * top bar depends on the screen's shape alone.
 */
using Quarvel.Air.Analytics;

/// <summary>Picks the map's background and curtain for the player's region, and makes room for a notch.</summary>
public sealed class VZ_UIIOSAdjust : Component
{
    /// <summary>
    /// Holds the review-mode flag, not a test of the platform.
    /// </summary>
    private bool bIOS;

    public required SceneObject TopProperty { get; init; }
    public required SceneObject NormalBack { get; init; }
    public required SceneObject NormalBack_ID { get; init; }
    public required SceneObject IOSBack { get; init; }
    public Sprite? IOSLoading { get; init; }
    public Sprite? NormalLoading { get; init; }
    public Sprite? NormalLoading_ID { get; init; }
    public required Image LoadingBack { get; init; }

    protected override void HandleCreated()
    {
        bIOS = QZ_AnalyticsUtility.UseReviewMode;
        if (Host.Current.Screen.Height / Host.Current.Screen.Width > 2.1f)
            TopProperty.Position -= new Vector3(0, VZ_GameUtility.IphoneXTopOffset, 0);
    }

    protected override void HandleStarted()
    {
        IOSBack.Active = bIOS;
        if (bIOS)
        {
            NormalBack.Active = false;
            LoadingBack.Sprite = IOSLoading;
            return;
        }
        // Outside review mode exactly one of the two normal backgrounds is active.
        var inIndonesia = VZ_UserDollarManager.Instance.IsInIDA;
        NormalBack_ID.Active = inIndonesia;
        NormalBack.Active = !inIndonesia;
        LoadingBack.Sprite = inIndonesia ? NormalLoading_ID : NormalLoading;
    }
}
