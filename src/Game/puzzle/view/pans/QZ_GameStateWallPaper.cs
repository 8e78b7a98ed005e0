/// <summary>A joint of wallpaper that lies over what its layer holds already.</summary>
public sealed class QZ_GameStateWallPaper : QZ_GameStatePan
{
    public override void AddToTarget(QZ_NerraBlockInstance block, int groupId) => Attach(Object, block, "NodeUpperLayer", first: false);
}
