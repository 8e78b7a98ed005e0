/*
 * Sets the next level, ends the running one, and changes login days, tickets and two switches.
 * LevelPage builds the controls and keeps the texts and fields that the handlers use, so it has to
 * run first. Win and Lose go through EndAndClose to OnEndGame, which starts EndLevel; that routine
 * waits until the scene is free before it ends the level. The other handlers write to Status or
 * flip a flag at once.
 */
using TamselFramework;

/// <summary>The page for the level and the login day.</summary>
public sealed partial class VZ_CheatPanelMain
{
    private const int FullTickets = 3;

    public TextField LevelInput { get; private set; } = null!;
    public TextField AccDaysInput { get; private set; } = null!;
    public Text AccDaysText { get; private set; } = null!;

    /// <summary>Not drawn: the font lacks its letters. The switch beside it shows the state.</summary>
    public Text LevelSourceTxt { get; private set; } = null!;

    /// <summary>The buttons that need a level.</summary>
    public SceneObject playingGroup { get; private set; } = null!;

    /// <summary>
    /// Both flags start as false because CheatPage.Switch is drawn off and only reports that it was
    /// flipped.
    /// </summary>
    public bool bReadFromResource { get; private set; }
    public bool showAllItems { get; private set; }

    public void OnChangeLevel()
    {
        // The input names the level to play next, so the last cleared one is a step lower: 12
        // stores 11. Both play counts go back to zero with it.
        Status.SetClearedLevel((Number(LevelInput.Value) ?? 0) - 1);
        Status.SetTotalPlayCountBefore(0);
        Status.SetTotalPlayCount(0);
    }

    /// <summary>Only while the level runs: later on, a loss would take the place of a win that is already being paid.</summary>
    public void OnEndGame(bool b)
    {
        // The routine runs on the shared runner and not on this component, because EndAndClose
        // closes the panel right after this call while the routine may still be waiting.
        if (QZ_NerraGameMain.IsGamePlaying)
            DrumoCoroutine.Instance.StartCoroutine(EndLevel(b));
    }

    public void SetAccumulateDays()
    {
        if (Number(AccDaysInput.Value) is not { } days)
            return;
        Status.SetAccumulateLogin(days);
        // Comes after the new day count is stored, so that the history is updated with it.
        Status.UpdateStatusHistory();
        AccDaysText.Value = $"{days}";
    }

    public void ResetChristmasTicket()
    {
        Status.SetQuenbrelTicket(FullTickets);
        // The stored count alone tells nobody; the event lets listeners take up the new number.
        MarloEventManager.Instance.Raise(new UpdateTicketEvent());
    }

    public void ToggleLevelSource()
    {
        bReadFromResource = !bReadFromResource;
        ShowLevelSource();
    }

    public void OnShowAllItem() => showAllItems = !showAllItems;

    /// <summary>A locked scene is being reshuffled, moving on or already ending, and finishes that first.</summary>
    private static IEnumerator<DrumoWaitForSeconds?> EndLevel(bool wins)
    {
        var (game, scene) = (QZ_NerraGameMain.Instance, QZ_NerraGameMain.QZ_NerraScene);
        // The game state is tested first, so the state machine is only asked while the game runs.
        // The wait ends when the scene is unlocked or the game stops running.
        while (game.State == GameState.Running && scene.FSM!.IsInState(QZ_NerraSceneFSM.StateUniqueId.Locked))
            yield return null;
        // The loop may have ended because the level did, and then there is nothing left to win or
        // lose.
        if (game.State != GameState.Running)
            yield break;
        // A win plays out over time as a routine of its own, while a loss is a single call.
        if (wins)
            DrumoCoroutine.Instance.StartCoroutine(scene.FinishGame());
        else
            game.Level.EndGame(false);
    }

    private void ShowLevelSource() => LevelSourceTxt.Value = bReadFromResource ? "备份关卡文件" : "正式ab中关卡文件";

    private void EndAndClose(bool wins)
    {
        OnEndGame(wins);
        Close();
    }

    private CheatPage LevelPage()
    {
        SceneObject days = CheatPage.Label(""), source = CheatPage.Label("").Hidden();
        (AccDaysText, LevelSourceTxt) = (days.Text, source.Text);
        var page = new CheatPage("Level")
            .Heading("The level to play next")
            .Row((LevelInput = CheatPage.Field(nameof(LevelInput), "level")).Object, CheatPage.Button("Set level", OnChangeLevel))
            .Heading("The level that runs")
            .Buttons(("Win", () => EndAndClose(true)), ("Lose", () => EndAndClose(false)));
        // Has to be read at this point: LastRow is the row with Win and Lose only until the next
        // heading is added.
        playingGroup = page.LastRow;
        return page
            .Heading("Days with a login")
            .Row(days, (AccDaysInput = CheatPage.Field(nameof(AccDaysInput), "days")).Object, CheatPage.Button("Set days", SetAccumulateDays))
            .Heading("Tickets and switches")
            .Buttons(("Set tickets to 3", ResetChristmasTicket))
            .Row(CheatPage.Switch("Built-in levels", ToggleLevelSource).Holding(source), CheatPage.Switch("Show all items", OnShowAllItem));
    }
}
