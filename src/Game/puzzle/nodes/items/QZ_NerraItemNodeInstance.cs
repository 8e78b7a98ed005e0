/// <summary>An item that a large group left. It breaks by itself when it is tapped or hit.</summary>
public class QZ_NerraItemNodeInstance : QZ_NerraNodeInstance
{
    private float ItemInitTime;

    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        ItemInitTime = QZ_NerraTimer.time;
    }

    public override bool IsItemNode() => true;

    /// <summary>Not in the same moment in which it was made.</summary>
    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        QZ_NerraTimer.time > ItemInitTime + BasicProp.PopInterval && base.CanPop(popMethod, false);
}
