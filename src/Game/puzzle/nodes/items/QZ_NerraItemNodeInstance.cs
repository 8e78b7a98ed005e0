using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>
/// An item: made by a large group, by a merge or by a boost. It does nothing until something hits it; then it goes off.
/// </summary>
/// <param name="key">The cells that its blast covers; none for items that go off in a way of their own.</param>
public class QZ_NerraItemNodeInstance(Pattern pattern = Pattern.None, QZ_ItemKey? key = null) : QZ_NerraNodeInstance
{
    private float ItemInitTime = float.MinValue;

    /// <summary>Where it went off. Its own link may be gone when its view has nothing to show.</summary>
    protected QZ_NerraBlockInstance FiredFrom { get; private set; } = null!;

    /// <summary>Under which it finds its timing.</summary>
    protected string ItemName => (SceneNode as QZ_GameNerraNodeItem)?.ItemName ?? "";

    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        ItemInitTime = QZ_NerraTimer.time;
    }

    public override bool IsItemNode() => true;

    /// <summary>Not in the same moment in which it was made.</summary>
    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        QZ_NerraTimer.time > ItemInitTime + BasicProp.PopInterval && base.CanPop(popMethod, false);

    /// <summary>Lets it go off at once.</summary>
    public void ResetInitTime() => ItemInitTime = float.MinValue;

    public override void PopScene(QZ_NerraPoppingMethod popMethod)
    {
        FiredFrom = StayingBlock!;
        base.PopScene(popMethod);
        QZ_NerraGameMain.QZ_NerraScene.PlaneEventMag.CollectItem(Type, SceneNode?.Object, false);
        TriggerItemPop();
    }

    public override void DoSwitchStart() => SceneNode?.DoSwitchAnimationStart();

    public override void DoDoubleClick(TamselFramework.Callback? finishAction)
    {
        if (SceneNode != null)
            SceneNode.DoDoubleClick(finishAction);
        else
            finishAction?.Invoke();
    }

    /// <summary>Goes off.</summary>
    protected virtual void TriggerItemPop() => new QZ_NerraPopGroupItem(ItemName, FiredFrom, pattern, key?.Offset, key?.Range).Pop();

    /// <summary>Hints at the item beside it with which it would go off.</summary>
    public override void UpdateExtra()
    {
        base.UpdateExtra();
        (SceneNode as QZ_GameNerraNodeItem)?.ResetIndicate(
            FSM!.CanUpdateIndicate() && QZ_NerraPopGroupChanger.FindHighestItemNeighbor(StayingBlock, true) != null);
    }
}
