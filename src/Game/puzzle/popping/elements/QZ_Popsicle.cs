/// <summary>A popsicle under the ice of several cells. It is found when the ice of all of them is gone.</summary>
public sealed class QZ_Popsicle(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    /// <summary>
    /// The parts report Hidden, while the whole reports None, so a search for Hidden on a cell is
    /// answered by a part.
    /// </summary>
    public override PopableElementType PopableType => PopableElementType.None;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan)
    {
        // The base method is not called. The object spans several cells, so it is hung directly on
        // a layer of the board.
        SceneState = gamePuzzleState;
        gamePuzzleState.Object.SetParent(block.ParentBoard.BoardView.GetGridLayer("BlockStatusLayer"));
        gamePuzzleState.Object.Scale = Vector3.One;
        gamePuzzleState.Reset(Life);
    }

    /// <summary>
    /// Hits work on the parts only; the whole goes through OnSubPopsicleDestroy.
    /// </summary>
    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => new(PopResult.NotPop);

    /// <summary>Takes over the parts that lie under ice, and drops the others. Returns how many these are.</summary>
    public int InitSubPopsicleOwner(List<QZ_NerraBlockInstance> bList)
    {
        // Counts only the parts taken over: of six cells, two without ice give 4. Life is not set
        // here, yet it must equal this number, or the countdown would not end with the last part.
        var count = 0;
        foreach (var block in bList)
        {
            if (block.PuzzleStatuses.Find(PopableElementType.Hidden) is not QZ_SubPopsicle part)
                continue;
            if (!block.PuzzleStatuses.Contains(PopableElementType.Ice))
            {
                part.SceneState?.OnDead();
                block.PuzzleStatuses.Remove(part);
                continue;
            }
            // Through this link a destroyed part reports back. A dropped part never gets it and so
            // cannot lower Life.
            part.Owner = this;
            count++;
        }
        return count;
    }

    public void AdjustTransform(List<QZ_NerraBlockInstance> bList) => (SceneState as QZ_GameStatePopsicle)?.AdjustTransform(bList);

    public void OnSubPopsicleDestroy()
    {
        // Life is the number of parts still hidden. With 4 parts the first three calls leave 3, 2
        // and 1 and return; the fourth reaches 0 and goes on.
        if (--Life > 0)
            return;
        // Moved to the popping list before the animation starts, and taken off it in
        // OnPopingAnimFinish. The target is announced now but completed only when the animation
        // ends.
        QZ_PopsicleGenerator.RemovePopsicle(this);
        QZ_PopsicleGenerator.AddPopingPopSicle(this);
        SceneState?.Pop(Life, OnPopingAnimFinish);
        QZ_NerraGameMain.QZ_NerraScene.PreStateTargetPop(QZ_GameTargetType.FindHidden, this);
    }

    public void OnPopingAnimFinish()
    {
        QZ_PopsicleGenerator.RemovePopingPopSicle(this);
        QZ_NerraGameMain.QZ_NerraScene.OnStateTargetPop(QZ_GameTargetType.FindHidden, this);
    }
}
