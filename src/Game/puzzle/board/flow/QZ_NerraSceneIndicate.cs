/// <summary>Looks for a move while the player waits, and flashes its tiles.</summary>
public sealed class QZ_NerraSceneIndicate
{
    /// <summary>How bright a flashing tile is at its darkest.</summary>
    public const float Grey = 0.5f;

    private const float FlashTime = 0.4f;
    private const int Flashes = 4;

    /// <summary>
    /// Holds the last search result and decides when the next search is due. A stored null means a
    /// search found nothing, which is how HasPotentialSwitch tells that apart from not having
    /// searched yet.
    /// </summary>
    private readonly TimedFetchItem<PotentialSwitch> _potentialSwitchTimer = new(1);
    private readonly List<Tween> allTweens = [];
    /// <summary>
    /// The hint flashes only after this time. Both a search and a flash push it on by
    /// IndicatedTime, so with a value of 5 a move found at 10 flashes after 15 and again after 20.
    /// </summary>
    private float _showHintTime;

    public PotentialSwitch? potentialSwitch => _potentialSwitchTimer.item;

    /// <summary>False only when a search has found no move.</summary>
    public bool HasPotentialSwitch() => !_potentialSwitchTimer.HasFetchedNewValue || potentialSwitch != null;

    public void UpdateIndicates(QZ_NerraBoard board)
    {
        var now = QZ_NerraTimer.time;
        // At most one branch runs in a call: blocked input wipes the hint, a due search comes
        // next, and flashing waits for a call that needs neither.
        if (!QZ_NerraGameMain.CanPlayerClick)
            ResetIndicates();
        else if (_potentialSwitchTimer.NeedFetch(now))
            SetPotentialSwitch(board);
        else if (potentialSwitch is { HighlightBlocks.Count: > 0 } found && now > _showHintTime && !TutorialBlackBoard.HasLimitedBlocks)
        {
            _showHintTime = now + QZ_SwitchConfiguration.Instance.IndicatedTime;
            allTweens.Clear();
            foreach (var block in found.HighlightBlocks)
                if (block.StayingNode?.SceneNode?.ImageForAni is { } image)
                    allTweens.Add(image.ColorTo(new Color(Grey, Grey, Grey, 1), FlashTime).Ease(Ease.InQuad).Loops(Flashes, backAndForth: true));
        }
    }

    public void SetPotentialSwitch(QZ_NerraBoard board)
    {
        var now = QZ_NerraTimer.time;
        // A null result is stored too. It makes HasPotentialSwitch false, on which the scene's
        // CheckReplace reshuffles the resting board.
        _potentialSwitchTimer.Fetch(QZ_PotentialPopGroup.GetPotentialSwitch(board), now);
        _showHintTime = now + QZ_SwitchConfiguration.Instance.IndicatedTime;
    }

    /// <summary>Ends the flashing; the next search follows a second later.</summary>
    public void ResetIndicates()
    {
        foreach (var tween in allTweens)
            tween.Stop();
        allTweens.Clear();
        // A stopped tween leaves its tile at whatever grey it had reached, so white is set by
        // hand. The tiles come from the move held by the timer, hence before its reset.
        if (potentialSwitch is { } found)
            foreach (var block in found.HighlightBlocks)
                if (block.StayingNode?.SceneNode?.ImageForAni is { } image)
                    image.Color = Color.White;
        _potentialSwitchTimer.Reset(QZ_NerraTimer.time);
    }
}
