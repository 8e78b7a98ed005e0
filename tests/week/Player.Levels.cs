using Gallery;
using Quarvel.UI;
using Quarvel.UI.Puzzle;
using Cell = QZ_NerraBlockInstance;

namespace Tests.Week;

/// <summary>From the play button through a level and back to the map.</summary>
internal sealed partial class Player
{
    private const int MostTries = 20;

    /// <summary>A tap while a power still swings does nothing, but not many in a row.</summary>
    private const int MostIdleTaps = 3;

    private readonly Pupil pupil = new(game);

    /// <summary>The goods whose lesson has brought its present.</summary>
    private readonly HashSet<Good> known = [];

    private int idleTaps;

    public int Lessons { get; private set; }

    /// <summary>The rockets, bombs and the like that lie on the board.</summary>
    public static int ItemsOnBoard => PlayedLevel.Board.Blocks.Count(static cell => cell.StayingNode?.IsItemNode() == true);

    /// <summary>Whether each boost is taken along of which there are more than two.</summary>
    public bool UsesBoosts { get; set; } = true;

    private static bool IsRunning => QZ_NerraGameMain.IsGamePlaying && PlayedLevel.Game.State == GameState.Running;

    /// <summary>A new player finds the first level open, without a map before it.</summary>
    public void WinFirstLevel()
    {
        Arrive();
        Win();
    }

    public void WinUpTo(int last)
    {
        while (Level is var level && level <= last)
        {
            Enter();
            Win();
            Assert.Equal(level + 1, Level);
        }
    }

    public void Enter(string button = "PlayButton")
    {
        game.Tap(button);
        PassStartView();
    }

    /// <summary>Plays until the level is won, and tries it again when it is lost.</summary>
    public void Win()
    {
        for (var tries = 1; !Play(SensiblePlayer.Choose); tries++)
        {
            Assert.True(tries < MostTries, "This level can't be won.");
            GiveUp();
            TryAgain();
        }
        ReachMap();
    }

    /// <summary>Taps the smallest groups until no move is left.</summary>
    public void Dawdle() => Assert.False(Play(static board => board.Blocks
        .Where(static cell => cell.IsActiveSceneBlock() && cell.StayingNode?.IsNormalNode() == true)
        .Where(static cell => cell.CanAllStatuesSwitch() && cell.StayingNode!.CanAllPopableSwitch())
        .Select(static cell => (Cell: cell, Size: QZ_NerraPopGroupChanger.Instance.MakeGroup(cell, out _, false)?.Count ?? 0))
        .Where(static group => group.Size > 1).OrderBy(static group => group.Size).FirstOrDefault().Cell ?? SensiblePlayer.Choose(board)));

    /// <returns>The moves that the display shows afterwards.</returns>
    public int WatchForMoves()
    {
        Watch("UI_Button_FreeMoves");
        game.Until(static () => IsRunning && PlayedLevel.CanTap);
        game.Pass(Pause);
        return (int)Sight.Number(Sight.Texts(Named("moves-medal"))[^1]);
    }

    /// <summary>Refuses more moves. A rung of the level rush is kept with a video.</summary>
    public void GiveUp()
    {
        game.Tap($"{VZ_UIPlusStepView.Panel}/{Cross}");
        game.Until(() => Shows<VZ_UIFailView>() || Shows<VZ_UILevelRushWarningView>());
        if (Shows<VZ_UILevelRushWarningView>())
            Watch("UI_Button_Protect");
        See<VZ_UIFailView>();
        NoteWhatTheBoardGave(QZ_NerraHUD.Instance!.Object);
    }

    public void TryAgain()
    {
        var view = game.Until<VZ_UIFailView>().Object;
        PressUntilGone(view, "UI_Button_Retry");
        Arrive();
    }

    public void GoHome()
    {
        Close<VZ_UIFailView>();
        ReachMap();
    }

    /// <summary>Leaves the level through its settings, which costs its life.</summary>
    public void Quit()
    {
        game.Tap("HUD/icon-settings");
        game.Tap("UI_Button_Quit");
        ReachMap();
    }

    /// <summary>Takes the video of the start view, whose boost costs nothing.</summary>
    public void EnterWithVideo()
    {
        game.Tap("LevelPlaque");
        See<VZ_UIStartLevelView>();
        Watch("Offer/UI_Common_Play");
        Arrive();
    }

    /// <summary>Hits a tile with the hammer until none is left, and gets a new one for a video.</summary>
    public void UseUpHammers()
    {
        var button = All<QZ_PowerItem>()[0];
        while (Books[Good.Hammer] > 0)
        {
            game.Tap(button);
            Strike();
        }
        game.Tap(button);
        var view = See<VZ_UIBattleItemView>();
        Books.Note("video for a power", Sight.Goods(view));
        Watch($"{view.Name}/{Claim}");
        UntilGone(view);
        // The new hammer comes armed.
        Strike();

        void Strike()
        {
            game.Pass(Glance);
            game.Tap(PlayedLevel.Board.GetActiveNormalBlocks().First(static cell => cell.StayingNode?.IsItemNode() == false).SceneBlock.Object.OnScreen());
            Books.Note("used", Good.Hammer, -1);
            game.Pass(Pause);
            game.Until(static () => PlayedLevel.CanTap);
            Books.Check(Sight.Goods(button));
        }
    }

    private void PassStartView()
    {
        Attend(() => Shows<VZ_UIStartLevelView>() || Shows<VZ_UILevelRushView>());
        if (Shows<VZ_UILevelRushView>())
            game.Tap("XQ_LevelRushView/UI_Common_Play");
        var view = See<VZ_UIStartLevelView>();
        var slots = game.Until<BoostSlots>().BoosterButtons.ConvertAll(button => button.Object);
        CountBoosters(slots);
        if (TutorialManager.IsTutorialRunning())
        {
            Lessons++;
            pupil.Follow();
            game.Pass(Glance);
        }
        foreach (var slot in slots.Where(IsOpen))
        {
            var (good, count) = Sight.Goods(slot)[0];
            if (UsesBoosts && !IsPicked(slot) && count > 2)
                game.Tap(slot);
            if (IsPicked(slot))
                Books.Note("used", good, -1);
        }
        PressUntilGone(view, "Play/UI_Common_Play");
        Arrive();

        static bool IsPicked(SceneObject slot) => Sight.Has(slot, "check");
    }

    /// <summary>Without a life the button leads to the video for one, and must be pressed again.</summary>
    private void PressUntilGone(SceneObject view, string button)
    {
        while (view.IsAlive())
        {
            KeepTime();
            game.Tap($"{view.Name}/{button}");
            game.Until(() => !view.IsAlive() || Asking() != null);
            Attend(() => Asking() == null);
            game.Wait(() => !view.IsAlive(), Glance);
        }
    }

    private void WatchForLife()
    {
        var view = See<VZ_UIRestoreLifeView>();
        // How often in a row depends on the luck of the next tries.
        if (Diary[^1] != "no lives")
            Diary.Add("no lives");
        Watch("UI_Content_PlusLife");
        if (game.Wait(() => !view.IsAlive(), Pause) < 0)
            Close<VZ_UIRestoreLifeView>();
    }

    /// <summary>Waits for the board, and reads the display around it.</summary>
    private void Arrive()
    {
        game.Until<VZ_UIGameTargeting>();
        Books.Check(Sight.Goods(CountersOf(QZ_NerraHUD.Instance!.Object)));
        game.Until(() => IsRunning && (PlayedLevel.CanTap || pupil.IsAsked));
        game.Pass(Glance);
        CountBoosters(All<QZ_PowerItem>());
        Lessons += TutorialManager.IsTutorialRunning() ? 1 : 0;
    }

    /// <summary>A slot that is open for the first time holds the present of its lesson. From then on it must agree with the books.</summary>
    private void CountBoosters(List<SceneObject> slots)
    {
        foreach (var (good, count) in Sight.Goods(slots.Where(IsOpen)))
        {
            if (known.Add(good))
                Books.Note("lesson", good, Math.Max(0, count - Books[good]));
            Books.Check([(good, count)]);
        }
    }

    /// <returns>Whether the level was won; otherwise the offer of more moves is open.</returns>
    private bool Play(Func<QZ_NerraBoard, Cell?> choose)
    {
        while (true)
        {
            KeepTime();
            game.Until(() => IsOver() || pupil.IsAsked || IsRunning && PlayedLevel.CanTap && !TutorialManager.IsTutorialRunning(), seconds: 60);
            if (IsOver())
                return !Shows<VZ_UIPlusStepView>();
            if (pupil.IsAsked)
                FollowLesson();
            else if (choose(PlayedLevel.Board) is { } cell)
                Move(cell);
            else
                game.Pass(Glance);
        }

        bool IsOver() => Shows<VZ_UIPlusStepView>() || Shows<VZ_UILevelPassView>();
    }

    private void Move(Cell cell)
    {
        var (point, moves) = (cell.SceneBlock.Object.OnScreen(), PlayedLevel.Game.Level.LeftStep);
        game.Tap(point);
        idleTaps = game.Wait(() => PlayedLevel.Game.Level.LeftStep != moves || !PlayedLevel.CanTap, Glance) < 0 ? idleTaps + 1 : 0;
        if (idleTaps > MostIdleTaps)
            Assert.Fail($"A tap on {cell} below {game.Host.Input.FrontMost(point)?.Path} does nothing.\n{BoardText.Write(PlayedLevel.Board)}");
    }

    private void FollowLesson()
    {
        var armed = game.Host.Scenes.FindAll<QZ_PowerItem>().Where(static power => power.Mark.Active).Select(static power => power.Object);
        foreach (var (good, _) in Sight.Goods(armed))
            Books.Note("used", good, -1);
        pupil.Follow();
    }

    /// <summary>Nuts and left-over moves show no number of their own: they only raise the counters.</summary>
    private void NoteWhatTheBoardGave(SceneObject view)
    {
        foreach (var (good, count) in Sight.Goods(CountersOf(view)))
        {
            Assert.InRange(count, Books[good], int.MaxValue);
            Books.Note("board", good, count - Books[good]);
        }
    }

    private void TakePrize()
    {
        var view = See<VZ_UILevelPassView>();
        NoteWhatTheBoardGave(view);
        Books.Note("level prize", Sight.Goods(view.GetInChildren<VZ_UILevelPassView>()!.RewardObj));
        UntilGone(view);
    }

    private void MeetWheel()
    {
        var view = See<VZ_UISpinGame>();
        if (LikesVideos)
        {
            Watch("XQ_SpinGame/Spin");
            game.Until(() => game.Host.Scenes.FindObject("Trophy") != null);
            game.Pass(Glance / 2);
            var prize = Sight.Goods(Named("Trophy"));
            var icons = view.GetAllInChildren<Image>().Select(static image => image.Object).Where(static icon => icon.Name == "Sprite");
            var underPointer = icons.MaxBy(static icon => icon.OnScreen().Y)!;
            Assert.Equal(Assert.Single(prize), Assert.Single(Sight.Goods(underPointer.Parent!)));
            Books.Note("wheel", prize);
        }
        else
            game.Tap("XQ_SpinGame/Quit");
        UntilGone(view);
    }

    private void SeeLadder()
    {
        Diary.Add("ladder");
        Close<VZ_UILevelRushView>();
    }

    private static bool IsOpen(SceneObject slot) => !Sight.Has(slot, "lock");

    private static IEnumerable<SceneObject> CountersOf(SceneObject view) => view.GetAllInChildren<ItemCounter>().Select(static counter => counter.Object);
}
