/// <summary>A piece of popcorn. Nothing hits it in the turn in which it was thrown, unless a power was used.</summary>
public sealed class QZ_NerraNodePCornPiece : QZ_NerraNodeBasic
{
    private bool _bCanPop;

    public override void OnStartGame()
    {
        base.OnStartGame();
        _bCanPop = true;
    }

    public override void OnEndTurn() => _bCanPop = true;

    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        (_bCanPop || popMethod.PoppingType == EliminateType.FinalPop || QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.HaveUseBattleItemThisTurn())
        && base.CanPop(popMethod, bSkipInfoCheck);
}
