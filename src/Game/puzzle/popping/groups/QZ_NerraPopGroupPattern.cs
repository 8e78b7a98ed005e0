using TamselFramework;
using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>
/// Hits the cells of a pattern step by step, from the trigger outwards. All of them are locked from the start; each is free
/// again a moment after its own hit, and those that are never hit at the end.
/// </summary>
public abstract class QZ_NerraPopGroupPattern : QZ_NerraPopGroup
{
    private readonly HashSet<QZ_NerraBlockInstance> _lockedBlocks = [];
    private readonly int[]? patOffset, patRange;
    private readonly QZ_BlastEffect _BlastEffect = new();

    /// <param name="paraName">The row of the timing table.</param>
    protected QZ_NerraPopGroupPattern(string paraName, QZ_NerraBlockInstance triggerBlock, Pattern pat, int[]? offset, int[]? range)
        : base(triggerBlock)
    {
        (pattern, patOffset, patRange) = (pat, offset, range);
        CreatePara = paraName;
        mInfo = GetPopListInfo(triggerBlock);
        QZ_EliminateConfiguration.Instance.GetEliminateProperty(paraName, out var step, out var before, out var unlock);
        (mStepDelay, _delayBeforePop, _delayBeforeUnlock) = (step, before, unlock);
        mPoppingMethod.TriggerBlock = triggerBlock;
        mPoppingMethod.Pat = pat;
        _BlastEffect.Init(paraName, pat, PopType);
    }

    public Pattern pattern { get; }

    /// <summary>Seconds from one step to the next.</summary>
    public float mStepDelay { get; protected set; }

    /// <summary>Seconds before the first step.</summary>
    public float _delayBeforePop { get; }

    /// <summary>When a cell is free again, counted from the same start as the first step.</summary>
    private float _delayBeforeUnlock { get; }

    public override bool CanPop() => true;

    public override bool NeedPlayPopAnim() => pattern == Pattern.All;

    protected override void StartPop() =>
        new ActionSequence().AddAction(done => PreparePop(done)).AddAction(done => ExecutePop(done)).AddAction(done => OnPopFinish(done)).Start();

    protected virtual void PreparePop(Callback done)
    {
        foreach (var block in _lockedBlocks)
            block.Lock(true);
        done();
    }

    protected virtual void OnPopFinish(Callback done)
    {
        foreach (var block in _lockedBlocks)
            block.Lock(false);
        _lockedBlocks.Clear();
        done();
    }

    /// <summary>Hits the cells of one step. False when something has stopped a line.</summary>
    /// <param name="lastBlock">The last cell that was looked at.</param>
    protected virtual bool PopOneStep(QZ_PopBlockList list, out QZ_NerraBlockInstance? lastBlock)
    {
        lastBlock = null;
        foreach (var block in list.DirectPopList)
        {
            lastBlock = block;
            if (!block.IsCurrentBlock())
                continue;
            _lockedBlocks.Remove(block);
            if (SinglePop(block) && CanBeObstruct(pattern))
                return false;
        }
        return true;
    }

    /// <summary>A hit leaves out what the hit that set off the item could not reach.</summary>
    protected override void PutSourceStateInPopMethod()
    {
        if (mTrigger != null)
            mPoppingMethod.AddStatuses(mTrigger.PuzzleStatuses);
        foreach (var layer in mTriggerBlock!.PuzzleStatuses)
            if (mTriggerPopingMethod == null || QZ_PopingHelper.PopRuleOne(mTriggerPopingMethod, layer.PopableType))
                mPoppingMethod.AddStatus(layer);
    }

    private static bool CanBeObstruct(Pattern pattern) => pattern is Pattern.LineUp or Pattern.LineDown or Pattern.LineLeft or Pattern.LineRight;

    /// <summary>The cells of each step. They are also the ones to lock.</summary>
    private QZ_PopBlockListInfo GetPopListInfo(QZ_NerraBlockInstance triggerBlock)
    {
        var cells = new QZ_NerraPatternGroup(triggerBlock, pattern, patOffset, patRange, NodeValue.None, true);
        _lockedBlocks.UnionWith(cells.BlockList);
        return cells.BlockInfo;
    }

    private void ExecutePop(Callback done) => DrumoCoroutine.Instance.StartCoroutine(ExecutePopInternal(done));

    private IEnumerator<DrumoWaitForSeconds?> ExecutePopInternal(Callback done)
    {
        yield return new DrumoWaitForSeconds(_delayBeforePop);
        foreach (var list in mInfo)
        {
            if (!PopOneStep(list, out _))
                break;
            yield return new DrumoWaitForSeconds(mStepDelay);
        }
        done();
    }

    /// <summary>True when a line ends here.</summary>
    private bool SinglePop(QZ_NerraBlockInstance block)
    {
        block.UnlockAfter(_delayBeforeUnlock - _delayBeforePop);
        return PopOneBlock(block, false, true, false, false).Obstruct;
    }
}
