/*
 * Starts a login and stays open until the follow-up work is done. SignIn asks the network host,
 * FacebookLogInEvent starts crLogIn, and that routine closes the popup.
 */
using System.Collections;
using TamselFramework;

/// <summary>Invites the player to log in to the social network.</summary>
public sealed partial class VZ_UIFBConnectView : StorePopup
{
    public const string Panel = "XQ_FBConnectView";

    private const int NoWorld = -1;
    private const float Pause = 0.2f, FollowUpLimit = 15;

    public void SignIn()
    {
        // Someone already logged in needs no request, and no login event would be awaited.
        if (VZ_FacebookUtility.IsLoggedIn)
            Close();
        else
            VZ_NetworkHost.Instance.LoginWithFB(FacebookLogInPlace.None, NoWorld);
    }

    /// <summary>Stays while the player's data is fetched after a login.</summary>
    public IEnumerator crLogIn()
    {
        ToggleButtonActive(false);
        yield return Wait.Seconds(Pause);
        // Polls once per frame and gives up after 15 seconds, so a stalled follow-up can't hold
        // the popup open. With both pauses it closes after about 15.4 seconds at the latest.
        for (var waited = 0f; waited < FollowUpLimit && !VZ_NetworkHost.Instance.HaveFinishLogIn(); waited += Time.Delta)
            yield return null;
        yield return Wait.Seconds(Pause);
        Close();
    }

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<FacebookLogInEvent>(OnLogIn);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<FacebookLogInEvent>(OnLogIn);

    private void OnLogIn(FacebookLogInEvent e) => StartRoutine(crLogIn());
}
