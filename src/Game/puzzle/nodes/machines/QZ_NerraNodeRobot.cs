/// <summary>One of the figures that make a robot.</summary>
public sealed class QZ_NerraNodeRobot : QZ_NerraGroupNode
{
    protected override NodeGroupManager Groups => ParentBoard.QZ_RobotManager;
}
