/// <summary>The robots of a board, and the case behind each of them, out of which it comes when all its figures have been wound up.</summary>
public sealed class QZ_RobotManager : NodeGroupManager
{
    /// <summary>Seconds of puzzle time. The figures leave at the same moment, so that the board never rests before the robot flies.</summary>
    public const float PopDelay = 1.2f;

    private const string PanTemplate = "Puzzle/RobotPan";
    private const float RiseTime = 0.5f;

    private readonly Dictionary<int, SceneObject> _panDic = [];

    /// <summary>Makes the cases. All nodes have their views by then.</summary>
    public void Init()
    {
        foreach (var (id, group) in groups)
        {
            group.Sort(static (a, b) => a.StayingBlock!.Index.CompareTo(b.StayingBlock!.Index));
            var sum = Vector3.Zero;
            for (var i = 0; i < group.Count; i++)
            {
                sum += group[i].StayingBlock!.SceneBlock.Object.WorldPosition;
                (group[i].SceneNode as QZ_GameNerraNodeRobot)?.UpdatePosition(i);
            }

            var first = group[0].StayingBlock!;
            var pan = Host.Current.Templates.Instantiate(PanTemplate, first.ParentBoard.BoardView.GetNodeLayerRow(first.Coord.y));
            pan.WorldPosition = sum / group.Count;
            pan.SetAsFirst();
            _panDic[id] = pan;
        }
    }

    public override void PopGroup(QZ_NerraNodeInstance node)
    {
        if (GroupOf(node) != null && _panDic.Remove(node.StayingBlock!.PresetGroupID, out var pan))
            LogicTimer.Instance.StartTimer(PopDelay, () => LetOut(pan));
        base.PopGroup(node);
    }

    private static void LetOut(SceneObject pan)
    {
        const QZ_GameTargetType robot = QZ_GameTargetType.Diamond;
        if (!QZ_GameMain.GetTargetPosition(robot, out var icon))
        {
            pan.Destroy();
            return;
        }

        var (box, figure) = (pan.Child(0), pan.Child(1));
        box.Active = false;
        figure.Active = true;
        figure.Get<Canvas>()!.Layer = SortingLayer.Top;
        figure.LocalMoveTo(Vector3.Zero, RiseTime);
        VZ_GameSoundManager.Instance?.PlaySFX("RobotCollect");
        QZ_NerraGameMain.QZ_NerraScene.PreObjectTargetPop(robot, pan);
        QZ_GameNerraEffect.PlayNodeDropOutAnimation(icon, pan, () =>
        {
            QZ_NerraGameMain.QZ_NerraScene.OnObjectTargetPop(robot, pan);
            pan.Destroy();
        });
    }
}
