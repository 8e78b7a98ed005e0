using TamselFramework;

/// <summary>What the scene asks of a board between turns and at the end of an area.</summary>
public sealed partial class QZ_NerraBoard
{
    private bool _isDuringFinalPop;

    /// <summary>A tile may still change before it comes to rest, or a picture leave its cells.</summary>
    public bool HasPendingChange => JigsawManager.HavePendingPop() || PaintManager.HaveFlyingDrop();

    /// <summary>
    /// Whether anything may grow after this turn. Foam that was not hit lets both kinds grow, and foam that is not there
    /// counts as not hit: without any, ice grows after every turn.
    /// </summary>
    public bool CheckExpanding() => NodeHolder.CheckExpand(this) || SpreadIceManager.UpdateInfo(_blocks);

    public void UpdateExpanding()
    {
        NodeHolder.UpdateExpanding(this);
        if (SpreadIceManager.ChooseExpandPos(_blocks) is { } block)
            SpreadIceManager.ExpandSpreadingIce(block);
    }

    /// <summary>Pops everything in the played area.</summary>
    public void FinalPop()
    {
        new QZ_NerraPopGroupFinal(this).Pop();
        _isDuringFinalPop = true;
    }

    public void ResetFinalPop() => _isDuringFinalPop = false;

    public bool IsInFinalPop() => _isDuringFinalPop;

    /// <summary>Moves the tiles so that some can be popped. Where that can't be done, the level is lost.</summary>
    public void MakeLegalBoard()
    {
        var scene = QZ_NerraGameMain.QZ_NerraScene;
        scene.LockScene();
        if (QZ_RePlaceNode.GetLegalReplace(this))
        {
            scene.ResetIndicates();
            BoardView.PlayReshuffle(_blocks, () =>
            {
                // The tiles may have been on their way when the level was left.
                if (scene != QZ_NerraGameMain.QZ_NerraScene)
                    return;
                ForEachNode(static node => node.PostRefresh());
                scene.UnLockScene();
            });
            return;
        }
        scene.UnLockScene();
        MarloEventManager.Instance.Raise(GameEndEvent.FailEvent);
        QZ_NerraGameMain.Instance.TransitionTo(GameState.GameOver);
    }
}
