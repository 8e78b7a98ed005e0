/// <summary>A pot that takes the colour of its first hit, and throws paint when it breaks.</summary>
public sealed class QZ_NerraNodePaint : QZ_NerraNodeInstance
{
    private const int _launchCount = 3;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        // With a colour the pot pops like other nodes, and throws its three drops only on the hit
        // that destroys it.
        if (Value != NodeValue.None)
        {
            var result = base.PopSelf(popMethod, source, forcePop);
            if (result.popResult == PopResult.Destroy && SceneNode != null)
                ParentBoard.GenerateNodePuzzleState(
                    PopableElementType.PaintDrop, _launchCount, SceneNode,
                    [PopableElementType.FoodBag, PopableElementType.SurpriseBoxDrop], null, 0, 0);
            return result;
        }

        // The first hit only colours the pot: it does no damage here and reports NotPop, even when
        // forced.
        if (forcePop || CanPop(popMethod, false))
        {
            PopMethod = popMethod;
            StayingBlock?.LastPopInfo.RecordPopInfo(popMethod, this);
            // A colourless hit draws a colour by weight, or takes Red if the draw gives none, so
            // the next hit always finds the pot coloured.
            Value = popMethod.Value != NodeValue.None ? popMethod.Value : DrawColour();
            PopScene(new QZ_NerraPoppingMethod(QZ_NerraPopGroup.NO_DAMAGE, Value, NodeType.None, EliminateType.None)
            {
                PoppingGroup = popMethod.PoppingGroup,
            });
        }
        return new PopedResult(PopResult.NotPop);
    }

    private NodeValue DrawColour()
    {
        var drawn = QZ_NerraNodeDiscolorBall.GetRandomValue(null, ParentBoard.InitProp.List);
        return drawn == NodeValue.None ? NodeValue.Red : drawn;
    }
}
