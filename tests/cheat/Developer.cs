namespace Tests.Cheat;

/// <summary>A game that was started with the developer panel, and a hand that works the panel's real controls.</summary>
internal sealed class Developer : HeadlessGame
{
    /// <param name="onMap">The game stands on the map before that level, not in it.</param>
    public Developer(int level = 6, bool onMap = true) : base(new() { Start = new() { Developer = true, Level = level, OnMap = onMap } }) =>
        Until(() => onMap ? IsOnMap : QZ_NerraGameMain.IsGamePlaying && QZ_NerraGameMain.CanPlayerClick);

    public static VZ_CheatPanelMain Panel => VZ_CheatPanelMain.Instance!;

    public void LogIn()
    {
        World.Social.Script = StandIns.SocialStandIn.Answer.Accept;
        VZ_NetworkHost.Instance.LoginWithFB(FacebookLogInPlace.None, -1);
        Until(VZ_NetworkHost.Instance.HaveFinishLogIn);
        Step(3);
    }

    public void Open(string page)
    {
        if (Host.Input.Reach("Pages/" + page) == null)
            Tap("DEV");
        Tap("Pages/" + page);
    }

    public void Type(string field, string text)
    {
        Tap(field);
        for (var left = Host.Input.Focus!.Value.Length; left > 0; left--)
            Host.Input.Type(EditKey.Backspace);
        Host.Input.Type(text);
        Step();
    }
}
