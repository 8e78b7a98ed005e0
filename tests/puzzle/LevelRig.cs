namespace Tests.Puzzle;

/// <summary>A game that tests play.</summary>
/// <param name="level">The level to begin with.</param>
/// <param name="text">A level of its own, in the words of a level file.</param>
/// <param name="hasOutside">With the stand-ins and a running clock.</param>
internal sealed class LevelRig(int level = 1, string? text = null, bool hasOutside = false) : PlayedLevel(new HeadlessOptions
{
    Assets = Assets(text),
    HasOutside = hasOutside,
    ClockRuns = hasOutside,
    Start = new() { Level = level, NamedLevel = text == null ? null : OneMoreLevel.Name },
})
{
    private static AssetSource Assets(string? text) =>
        text == null ? ContentSource.BesideProgram() : new OneMoreLevel(ContentSource.BesideProgram(), text);

    /// <summary>Until the player may tap.</summary>
    public void UntilIdle() => Until(() => CanTap);

    /// <summary>Taps until the level is decided.</summary>
    public void Play() => Assert.True(TryPlay(), Describe());

    /// <summary>Turns the offer of more moves down, and waits for what follows.</summary>
    public void Refuse()
    {
        Until(() => VZ_UIManager.Instance.Find<VZ_UIPlusStepView>() != null);
        VZ_UIManager.Instance.Find<VZ_UIPlusStepView>()!.Close();
        Until(() => VZ_UIManager.Instance.Find<VZ_UIFailView>() != null);
    }

    /// <summary>Until another game has taken the place of this one; a lost level is tried again, and the map is passed.</summary>
    public void UntilNextLevel()
    {
        var game = Game;
        Until(() =>
        {
            PassWheelAndLadder();
            return IsNext() || IsOnMap || VZ_UIManager.Instance.Find<VZ_UIPlusStepView>() != null || VZ_UIManager.Instance.Find<VZ_UIFailView>() != null;
        });
        if (!IsNext() && VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId) == 0)
            VZ_UserItemManager.Instance.TryToAddStamina(1);
        if (IsOnMap)
            PressPlay();
        else if (!IsNext())
        {
            if (VZ_UIManager.Instance.Find<VZ_UIFailView>() == null)
                Refuse();
            VZ_UIManager.Instance.Find<VZ_UIFailView>()!.OnStartLevel();
            Until(IsNext);
        }

        bool IsNext() => QZ_NerraGameMain.IsGamePlaying && Game != game;
    }

    /// <summary>Presses on through what follows the prize of a won level.</summary>
    private static void PassWheelAndLadder()
    {
        VZ_UIManager.Instance.Find<VZ_UISpinGame>()?.OnUserQuit();
        VZ_UIManager.Instance.Find<VZ_UIRating>()?.UserClose();
        VZ_UIManager.Instance.Find<VZ_UILevelRushView>()?.buttonNode.GetInChildren<Button>()?.Press();
    }
}
