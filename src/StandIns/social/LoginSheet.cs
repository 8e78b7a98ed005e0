namespace StandIns;

/// <summary>The stand-in's login: two accounts to pick from, and their friends, who hop when one is picked.</summary>
internal sealed class LoginSheet
{
    public static readonly TextId Notice = new("StandIn_Social"), Cancel = new("StandIn_Cancel");

    private const float Height = 1390, Middle = 975;
    private const float Hop = 0.16f, HopsApart = 0.05f;

    private readonly List<SceneObject> friends = [];
    private readonly Action<SocialAccount?> done;
    private readonly StandInSheet sheet;
    private bool isAnswered;

    private LoginSheet(Action<SocialAccount?> done)
    {
        this.done = done;
        var content = Kit.Group(
            "Login",
            Kit.Decor("icon-cloud", 0.88f).On(282, 474),
            Kit.Words(new TextId("StandIn_Login"), 60, 500).On(592, 476),
            Kit.Words(Notice, TextSize.Small, 700, 130).On(540, 596),
            Account(SocialAccount.Fox).On(338, 912),
            Account(SocialAccount.Owl).On(742, 912),
            Rule().On(355, 1196), Kit.Decor("icon-love", 0.62f).On(540, 1196), Rule().On(725, 1196),
            Kit.WideButton(Kit.ButtonColor.Blue, Cancel, () => Answer(null), 440).On(540, 1516));
        foreach (var (index, friend) in SocialAccount.Friends.Index())
            friends.Add(Portrait(friend, 0.78f).Turned(index % 2 == 0 ? 3 : -3).On(244 + index * 148, 1318));
        // Its parts are placed as in a screenshot, in which the sheet's middle lies a little below the screen's.
        sheet = StandInScreen.Sheet(Height, content.Holding([.. friends]).At(0, Middle - 960));
    }

    /// <param name="done">Gets the account, or none when the player cancels.</param>
    public static void Show(Action<SocialAccount?> done) => _ = new LoginSheet(done);

    private static SceneObject Rule() =>
        new SceneObject("Rule").Sized(250, 4).With(new Image { Sprite = Sprite.Plain, Color = "#E6C595", TakesPointer = false });

    private static SceneObject Portrait(SocialAccount account, float scale) =>
        Kit.Group("Portrait", Kit.Decor(account.Portrait), Kit.Decor("portrait-frame").At(0, -3)).Scaled(scale);

    /// <summary>The whole card is the button; the green one on it only shows that.</summary>
    private SceneObject Account(SocialAccount account) => Kit.Press(
        Kit.Board("card", 372, 444).Named(account.Name).Holding(
            Portrait(account, 1.5f).At(0, 70),
            Kit.Board("button-green", 308, 116, 116 / ButtonSize.Height).Untouchable().At(0, -138).Holding(Kit.Label(account.Name, 50, 240).At(0, 6))),
        () => Answer(account));

    private void Answer(SocialAccount? account)
    {
        if (isAnswered)
            return;
        isAnswered = true;
        if (account is null)
        {
            sheet.Close(() => done(null));
            return;
        }

        var cheer = Host.Current.Tweens.Sequence();
        foreach (var (index, friend) in friends.Index())
        {
            cheer.Insert(index * HopsApart, friend.LocalMoveYTo(friend.Position.Y + 46, Hop).Ease(Ease.OutQuad));
            cheer.Insert(index * HopsApart + Hop, friend.LocalMoveYTo(friend.Position.Y, Hop).Ease(Ease.InQuad));
        }
        // At any end: a change of scenes stops all tweens, and the sheet must not stay.
        cheer.LinkTo(sheet.Object).OnEnd(() => sheet.Close(() => done(account)));
    }
}
