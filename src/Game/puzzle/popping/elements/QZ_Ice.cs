/// <summary>Lies under the tile of a cell. Each pop of that tile takes a layer.</summary>
public sealed class QZ_Ice(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_FrozenState(s, l, owner)
{
    private const string PanName = "IcePan";
    private const int MaxLife = 3;

    public override PopableElementType PopableType => PopableElementType.Ice;

    protected override QZ_GameTargetType Target => QZ_GameTargetType.ClearIce;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        base.InitGameState(gamePuzzleState, block, bDelayRefreshPan);
        RefreshPan(block);
    }

    protected override void OnMelting(bool isOver)
    {
        if (isOver)
            QZ_PopsicleGenerator.RemovePopingIce(this);
        else
            QZ_PopsicleGenerator.AddPopingIce(this);
        if (Life > 0)
            RefreshJoints();
    }

    protected override void RefreshJoints() => RefreshPan(_Owner!);

    /// <summary>Brings the joints around a cell up to date.</summary>
    public static void RefreshPan(QZ_NerraBlockInstance block)
    {
        foreach (var piece in QZ_SpliceUtility.GetPieces(block))
            Reset(piece, PanName);
    }

    /// <summary>Three iced cells around a corner freeze together there, as thick as the thinnest of them.</summary>
    public static void Reset(QZ_NerraBlockInstance blockInstance, string name)
    {
        var (count, thinnest) = (0, MaxLife);
        foreach (var cell in QZ_SpliceUtility.GetCovered(blockInstance))
            if (cell.PuzzleStatuses.Find(PopableElementType.Ice) is QZ_Ice ice)
                (count, thinnest) = (count + 1, Math.Min(thinnest, ice.Life));
        var pans = blockInstance.ParentBoard.QZ_PanStateManager;
        if (count < 3)
            pans.RemoveGameState(blockInstance, name, -1);
        else
            pans.GetGameState(blockInstance, name, -1)?.ReSet(Math.Clamp(thinnest - 1, 0, 1));
    }
}
