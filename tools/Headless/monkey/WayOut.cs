using Quarvel.UI;

namespace Headless;

/// <summary>A calm player takes over: closes what is open, follows a lesson, and must come to a map or a board that answers a tap.</summary>
internal sealed class WayOut(MonkeyGame game, Hand hand)
{
    private const float Longest = 20, Pause = 0.2f, Answer = 0.3f, LongestSpin = 12;

    /// <summary>Parts of the names of buttons that close something, the most harmless first.</summary>
    private static readonly string[] closers = ["close", "cancel", "back", "exit", "quit", "UI_Button_OK"];

    private readonly Dictionary<SceneObject, int> tried = [];

    public void Find()
    {
        game.Note("the hand stops, and closes what is open");
        for (var (start, longest) = (game.Played, Longest); !TakesTap(); game.Run(Pause))
        {
            longest = Math.Max(longest, Longest + PurchaseWait() + SpinWait());
            if (game.Played > start + longest)
                throw new MonkeyFaultException($"no map or board takes taps after {longest} s; in front is {Front()}");
            if ((Aim.AtLesson(game.Host) ?? Closer()) is { } point)
                hand.Tap(point);
        }
        game.Note("the way out is found");
    }

    /// <summary>The map checks stored purchases one after the other behind its shield, and a silent server keeps each waiting.</summary>
    private static float PurchaseWait()
    {
        var social = VZ_UserSocialManager.Instance;
        return social.SocialSave.VerityIAPDic.Keys.Count(receipt => !social.CanBeRemoved(receipt)) * VZ_GameInitLoading.OutsidePatience;
    }

    /// <summary>The lottery takes no tap until its ring has shown all spins of a lucky series.</summary>
    private float SpinWait() =>
        game.Host.Scenes.Find<LotterySpinView>() is { spinButton.Interactable: false } ? LotteryRing.maxSpinConsecutiveCount * LongestSpin : 0;

    private static int Rank(Target target) =>
        Array.FindIndex(closers, closer => Path.GetFileName(target.Name).Contains(closer, StringComparison.OrdinalIgnoreCase)) is var at and >= 0
            ? at : 3 * closers.Length;

    private string? Front() => game.Host.Input.FrontMost(game.Host.Screen.Size / 2)?.Path;

    private bool TakesTap()
    {
        if (HeadlessGame.IsOnMap)
        {
            if ((game.Host.Input.Reach("PlayButton") ?? game.Host.Input.Reach("HomeTab")) is not { } button)
                return false;
            hand.Tap(button);
            game.Run(Answer);
            return !HeadlessGame.IsOnMap;
        }
        if (TutorialManager.IsTutorialRunning() || Pupil.IsArmed || Aim.AtBoard(game.Host) is not { } cell)
            return false;
        var moves = PlayedLevel.Game.Level.LeftStep;
        hand.Tap(cell);
        return !PlayedLevel.CanTap || PlayedLevel.Game.Level.LeftStep != moves;
    }

    private Vector2? Closer()
    {
        // Its button lays an armed power down.
        if (Pupil.IsArmed && !TutorialManager.IsTutorialRunning()
            && game.Host.Input.Reach(QZ_NerraHUD.Instance.powerItems[(int)QZ_GameMain.Instance!.SwitchNodeManager.ArmedPower].Object) is { } power)
            return power;
        if (HeadlessGame.IsOnMap || QZ_NerraGameMain.IsGamePlaying && PlayedLevel.Game.State == GameState.Running
            && Aim.IsBoardAt(game.Host, game.Host.Screen.Size / 2))
            return null;
        if (Target.All(game.Host).Where(static target => !target.OffersVideo)
            .OrderBy(target => Rank(target) + tried.GetValueOrDefault(target.Object) / 2).FirstOrDefault() is not { } closer)
            return null;
        tried[closer.Object] = tried.GetValueOrDefault(closer.Object) + 1;
        return closer.Point;
    }
}
