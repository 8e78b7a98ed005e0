/// <summary>A piece of a jigsaw board. It appears with the board, or follows the group in which it is raised.</summary>
public sealed class QZ_GameNerraJigsawPan : QZ_GameStatePan
{
    public required SpriteRenderer Render;
    public int BaseOrder;
    /// <summary>
    /// When false, AddToTarget leaves the order alone and BaseOrder has no effect.
    /// </summary>
    public bool NeedSetSortingOrder;

    /// <summary>
    /// The group whose alpha is followed; null means the board's.
    /// </summary>
    private CanvasGroup? _cg;

    /// <summary>
    /// Draws through Render, so the base class's image is not needed.
    /// </summary>
    public override void ReSet(int index) => Render.Sprite = PanSpriteList[index];

    public override void AddToTarget(QZ_NerraBlockInstance block, int groupId)
    {
        _cg = null;
        Attach(Object, block, "NodeUpperLayer", first: true);
        if (NeedSetSortingOrder)
            Render.Order = groupId + BaseOrder;
        // Stays unseen until HandleFrame copies the group's alpha.
        SetColorAlpha(0);
    }

    public void SetColorAlpha(float alpha) => Render.Alpha = alpha;

    public void HighlightSortingOrder(CanvasGroup group)
    {
        _cg = group;
        // Adds to the present order, so a second call raises the piece again: 13 with a highlight
        // of 100 gives 113, then 213.
        Render.Order = (Render.Order ?? 0) + QZ_EliminateConfiguration.Instance.JigsawBoardHighlight;
    }

    protected override void HandleFrame()
    {
        if ((_cg ?? QZ_GameMain.QZ_GameNerraScene?.PanCanvsGroup) is { } group)
            SetColorAlpha(group.Alpha);
    }
}
