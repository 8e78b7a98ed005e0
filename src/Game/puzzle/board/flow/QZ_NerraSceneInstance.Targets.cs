using Quarvel.LevelData;

/// <summary>Everything that counts for a target is told here, when it begins its way to the icon and when it arrives.</summary>
public sealed partial class QZ_NerraSceneInstance
{
    private QZ_NerraTargetHandler _target = new();

    public void InitTargets()
    {
        _target = new QZ_NerraTargetHandler();
        _target.Init(_Data.Targets, this);
        foreach (var board in _Boards)
            _target.AddSubTargetHandler(board.TargetHandler);
    }

    /// <summary>A node begins to leave the board.</summary>
    public void PreNodeDropOut(QZ_NerraNodeInstance node)
    {
        var type = QZ_TargetToNodeTypeConfiguration.GetTargetType(node);
        _target.AddPendingTargetCount(type, node);
        CurrentBoard.DropOut(type);
        CheckTargetState();
    }

    /// <summary>It has arrived at its target, or is gone.</summary>
    public void OnNodeDropOut(QZ_NerraNodeInstance node) => Arrive(QZ_TargetToNodeTypeConfiguration.GetTargetType(node), node);

    /// <summary>An element begins to fly to its icon.</summary>
    public void PreStateTargetPop(QZ_GameTargetType type, QZ_NerraState state) => PreObjectTargetPop(type, state);

    public void OnStateTargetPop(QZ_GameTargetType type, QZ_NerraState state) => Arrive(type, state);

    /// <summary>Anything else begins to fly to its icon.</summary>
    public void PreObjectTargetPop(QZ_GameTargetType type, object ob)
    {
        _target.AddPendingTargetCount(type, ob);
        CheckTargetState();
    }

    public void OnObjectTargetPop(QZ_GameTargetType type, object ob) => Arrive(type, ob);

    /// <summary>So many more are wanted.</summary>
    public void NotifyTargetAdded(QZ_GameTargetType type, int count)
    {
        var old = GetTargetCount(type);
        _target.AddTargetCount(type, -count);
        NotifyTargetCountChange(type, old);
        CheckTargetState();
    }

    /// <summary>A cell has changed, which counts for the area that holds it.</summary>
    public void ChangeBlockStatusForTarget(QZ_GameTargetType type, QZ_NerraBlockInstance block, int changeScore)
    {
        var old = GetTargetCount(type);
        _target.ChangeBlockStatusForTarget(type, block, changeScore);
        NotifyTargetCountChange(type, old);
        CheckTargetState();
    }

    /// <summary>All targets that are left to meet or met, each kind once.</summary>
    public List<LevelTarget> GetTargets() => _target.GetTargets();

    public int GetTargetIndex(QZ_GameTargetType type) => _target.GetTargetIndex(type);

    public int GetTargetCount(QZ_GameTargetType type) => _target.GetTargetCounter(type);

    public int GetLeftTargetsCount() => GetTargets().Sum(target => target.Count);

    /// <summary>Tells the display what the level asks for.</summary>
    public void LuaInitLevelInspector() => _SceneView.InitLevelInspector(_Data, GetTargets());

    /// <summary>Ends the level, or leads on to the next board or area, when what is asked for there will be met.</summary>
    public void CheckTargetState()
    {
        if (mFSM == null || mFSM.IsInState(QZ_NerraSceneFSM.StateUniqueId.Locked) || QZ_NerraGameMain.Instance.State != GameState.Running)
            return;
        if (_target.IsTargetsWillComplete())
            DrumoCoroutine.Instance.StartCoroutine(FinishGame());
        else if (_CurrentBoardIndex + 1 < _Boards.Length && CurrentBoard.IsBoardTargetWillComplete())
            DrumoCoroutine.Instance.StartCoroutine(ChangeActiveBoard());
        else if (CurrentBoard.CurrentSubRegion() + 1 < CurrentBoard.GetSubRegionCount() && CurrentBoard.IsBoardActiveRectChange())
            DrumoCoroutine.Instance.StartCoroutine(ChangeBoardActiveRect());
    }

    private void Arrive(QZ_GameTargetType type, object ob)
    {
        var old = GetTargetCount(type);
        _target.PushPendingTargetCount(type, ob);
        NotifyTargetCountChange(type, old);
        CheckTargetState();
    }

    private void NotifyTargetCountChange(QZ_GameTargetType type, int oldCount)
    {
        if (type == QZ_GameTargetType.DropOut || GetTargetIndex(type) is not (>= 0 and var index))
            return;
        var count = GetTargetCount(type);
        _SceneView.NotifyTargetCountChange(index, count, oldCount != count);
    }
}
