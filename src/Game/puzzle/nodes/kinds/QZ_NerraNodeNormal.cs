/// <summary>A coloured tile. It shows which item its group would become.</summary>
public class QZ_NerraNodeNormal : QZ_NerraNodeInstance
{
    public override bool IsNormalNode() => true;

    public override void UpdateExtra()
    {
        if (SceneNode is not QZ_GameNerraNodeNormal view || !MayChangeHint(FSM!))
            return;

        var changer = QZ_NerraPopGroupChanger.Instance;
        var hint = changer.FindNodeTypeInCache(StayingBlock!.Index);
        if (hint == NodeType.None)
            hint = FindHint(changer);
        view.ResetIndicate(hint);
    }

    public override void CheckPop() { }

    /// <summary>Computes the hint once for the whole group. A group shows none while one of its tiles still moves or goes.</summary>
    private NodeType FindHint(QZ_NerraPopGroupChanger changer)
    {
        if (changer.PeekGroup(StayingBlock!, out var item) is not { } group)
            return QZ_NerraPopGroupChanger.NoHint;

        var hint = item == NodeType.None ? QZ_NerraPopGroupChanger.NoHint : item;
        foreach (var block in group)
            if (block.StayingNode?.FSM is not { } fsm || !MayChangeHint(fsm))
                hint = QZ_NerraPopGroupChanger.NoHint;
        foreach (var block in group)
            changer.SetNodeTypeInCache(block.Index, hint);
        return hint;
    }

    /// <summary>Tiles that pop or merge keep their picture, whoever comes to lie beside them.</summary>
    private static bool MayChangeHint(QZ_NerraNodeFSM fsm) => fsm.CanUpdateIndicate() && !fsm.IsInState(QZ_NerraNodeFSM.StateUniqueId.Popping);
}
