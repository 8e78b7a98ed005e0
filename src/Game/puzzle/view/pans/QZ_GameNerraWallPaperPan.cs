/// <summary>
/// Lays wallpaper joints beneath all else in the upper node layer.
/// </summary>
public sealed class QZ_GameNerraWallPaperPan : QZ_GameStatePan
{
    public override void AddToTarget(QZ_NerraBlockInstance block, int groupId) => Attach(Object, block, "NodeUpperLayer", first: true);
}
