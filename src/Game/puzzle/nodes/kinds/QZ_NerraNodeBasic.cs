/// <summary>An obstacle or a collectable: colourless, and nothing turns it into something else.</summary>
public class QZ_NerraNodeBasic : QZ_NerraNodeInstance
{
    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        Value = NodeValue.None;
    }

    public override bool CanMatch() => false;
    public override bool CanChangeKey() => false;
}
