using Quarvel.Air.Analytics;
using Quarvel.Air.IronSourceSDK;

namespace Quarvel.Air.Monetization;

/// <summary>The consent screen. In portrait it shows both pages at once; in landscape, Continue swaps the first for the second.</summary>
public sealed partial class QZ_MonetizationPolicyControl : Component
{
    public const string SceneName = "GDPR&CCPA";

    /// <summary>Without one the screen shows no link.</summary>
    public string? PrivatePolicyUrl { get; init; }

    public SceneObject RequestBoard { get; private set; } = null!;
    public SceneObject CanvasPortrait { get; private set; } = null!;
    public SceneObject CanvasLandscape { get; private set; } = null!;
    public SceneObject Page1Node { get; private set; } = null!;
    public SceneObject Page2Node { get; private set; } = null!;
    public SceneObject ContinueNode { get; private set; } = null!;

    private static bool IsPortrait => Host.Current.Screen.Height >= Host.Current.Screen.Width;

    public static void SetGDPROK() => QZ_IronSourceInit.SetGDPROK();

    /// <summary>Lays out the children before their parent, at once.</summary>
    public static void ForceRefreshLayout(SceneObject? rect)
    {
        if (rect is not { Active: true })
            return;
        foreach (var child in rect.Children)
            ForceRefreshLayout(child);
        Layout.Rebuild(rect);
    }

    public void OnAgreeClicked() => Answer(true);

    public void OnCloseClicked() => Answer(false);

    public void OnContinueClicked()
    {
        (Page1Node.Active, Page2Node.Active) = (false, true);
        ForceRefreshLayout(RequestBoard);
    }

    public void OnPrivatePolicyClicked() => Host.Current.Device.OpenAddress(PrivatePolicyUrl ?? "");

    protected override void HandleCreated()
    {
        InitOrientation();
        InitPolicySetting();
        ForceRefreshLayout(RequestBoard);
    }

    protected override void HandleEnabled() => Host.Current.Input.HoldBack(this);

    protected override void HandleDisabled() => Host.Current.Input.FreeBack(this);

    private void InitOrientation()
    {
        (CanvasPortrait.Active, CanvasLandscape.Active) = (IsPortrait, !IsPortrait);
        RequestBoard.SetParent(IsPortrait ? CanvasPortrait : CanvasLandscape);
        (Page1Node.Active, Page2Node.Active, ContinueNode.Active) = (true, IsPortrait, !IsPortrait);
    }

    private static void InitPolicySetting() => Consent = null;

    private static void Answer(bool agrees)
    {
        // The scene is gone only in the next frame; until then the first answer holds.
        if (Consent != null)
            return;
        Consent = agrees;
        Host.Current.Scenes.Unload(SceneName);
        SetGDPROK();
        QZ_AnalyticsUtility.GDPR(agrees);
    }
}
