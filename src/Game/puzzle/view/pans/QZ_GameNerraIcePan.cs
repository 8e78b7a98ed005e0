/// <summary>
/// Lays ice joints at the very bottom of the layer below the nodes.
/// </summary>
public sealed class QZ_GameNerraIcePan : QZ_GameStatePan
{
    public override void AddToTarget(QZ_NerraBlockInstance block, int groupId) => Attach(Object, block, "NodeBelowLayer", first: true);
}
