namespace Gallery;

public sealed class LoginScene() : GalleryScene("login", "the stand-in login with its first reward, and the questions of the social network")
{
    private static VZ_NetworkHost Network => VZ_NetworkHost.Instance;

    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(
        ("lives", ShowLives),
        ("login", () => Network.LoginWithFB(FacebookLogInPlace.None, -1)),
        ("ask", () => Network.FacebookRequestStamina([StandIns.SocialAccount.Bear.Id])),
        ("share", () => Network.TryToShare(FacebookShareMode.PassLevel, 12, 0, "")),
        ("log out", () => Network.LogoutFB()));

    /// <summary>The way in for a player: only with a life missing does the view's button log in.</summary>
    private static void ShowLives()
    {
        VZ_UserItemManager.Instance.TryRemoveItem(VZ_UserItem.staminaId, 1);
        VZ_UIRestoreLifeView.Open();
    }
}
