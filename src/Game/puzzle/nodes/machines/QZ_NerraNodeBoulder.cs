/// <summary>
/// Takes its hit points from its first part alone, and lowers the boulder target by one when it
/// dies.
/// </summary>
public sealed class QZ_NerraNodeBoulder : QZ_NerraCombinedNode
{
    protected override bool CountsAllParts => false;

    public override void Die()
    {
        QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(QZ_GameTargetType.Boulder, -1);
        base.Die();
    }
}
