namespace Gallery;

public sealed class LoginScene() : GalleryScene("login", "the stand-in login with its first reward, and the questions of the social network")
{
    private static VZ_NetworkHost Network => VZ_NetworkHost.Instance;

    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(
        ("login", () => Network.LoginWithFB(FacebookLogInPlace.None, -1)),
        ("ask", () => Network.FacebookRequestStamina([StandIns.SocialAccount.Bear.Id])),
        ("share", () => Network.TryToShare(FacebookShareMode.PassLevel, 12, 0, "")),
        ("log out", () => Network.LogoutFB()));
}
