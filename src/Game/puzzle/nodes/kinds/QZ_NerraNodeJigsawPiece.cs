/// <summary>A tile that completes a picture when it is popped.</summary>
public sealed class QZ_NerraNodeJigsawPiece : QZ_NerraNodeNormal
{
    /// <summary>
    /// Keeps a Destroy that follows a pop from adding the same piece twice.
    /// </summary>
    private bool bHaveAddPiece;

    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        // A key without a colour gets one drawn by weight; it stays None if nothing could be
        // drawn.
        if (Value == NodeValue.None)
            Value = QZ_NerraNodeDiscolorBall.GetRandomValue(null, ParentBoard.InitProp.List);
    }

    /// <summary>
    /// Switches off the item hint of the base tile.
    /// </summary>
    public override void UpdateExtra() { }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        // Read before the base pops the tile, because the view may be gone afterwards.
        var place = SceneNode!.Object.WorldPosition;
        var result = base.PopSelf(popMethod, source, forcePop);
        if (result.popResult == PopResult.Destroy)
            AddPiece(place, popMethod.PoppingType == EliminateType.FinalPop);
        return result;
    }

    public override void Destroy(bool bLeaveScene)
    {
        // A piece removed without a pop still counts, but not when the whole scene is being left.
        if (!bLeaveScene && StayingBlock != null && !bHaveAddPiece && SceneNode != null)
            AddPiece(SceneNode.Object.WorldPosition, false);
        base.Destroy(bLeaveScene);
    }

    private void AddPiece(Vector3 place, bool isFinal)
    {
        bHaveAddPiece = true;
        QZ_GameNerraEffect.PlayEffect("FX_PuzzleBroke_" + Value, place, 1, 1);
        ParentBoard.JigsawManager.AddOnePiece(place, Value, isFinal);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.JigsawHit);
    }
}
