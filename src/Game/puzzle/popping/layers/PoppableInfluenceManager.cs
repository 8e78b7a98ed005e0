public static class PoppableInfluenceManager
{
    /// <summary>
    /// Sends a touch through all layers of a cell. Each layer sees what the one before it answered, not what was given in.
    /// </summary>
    public static void DoInfluence(QZ_NerraBlockInstance block, InfluenceParam influPara)
    {
        var layers = new QZ_TwoSetPoppableList(block.PuzzleStatuses, block.StayingNode?.PuzzleStatuses);
        influPara.LastResult = InfluenceResult.None;
        while (influPara.LastResult != InfluenceResult.Swallow && layers.Next() is { } layer)
            influPara = layer.Influence(influPara);
    }
}
