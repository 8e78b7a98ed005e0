/// <summary>
/// Lays the spreading ice over what its cell's status layer holds already.
/// </summary>
public sealed class QZ_GameNerraSpreadIcePan : QZ_GameStatePan
{
    public override void AddToTarget(QZ_NerraBlockInstance block, int groupId) => Attach(Object, block, "BlockStatusLayer", first: false);
}
