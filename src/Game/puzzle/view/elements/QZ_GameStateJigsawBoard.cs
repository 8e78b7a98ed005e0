using TamselFramework;

/// <summary>One cell of a picture to be completed. Its frame joins with the cells beside it.</summary>
public sealed class QZ_GameStateJigsawBoard : QZ_GameNerraState
{
    private const float FlyTime = 1.3f;

    /// <summary>The sides in the order of their bits: left, up, right, down.</summary>
    private static readonly FastVector2Int[] _dirList =
        [FastVector2Int.Left, FastVector2Int.Up, FastVector2Int.Right, FastVector2Int.Down];

    /// <summary>While the picture is lifted, the group with which it fades.</summary>
    private CanvasGroup? _cg;

    /// <summary>Raises the frame together with its piece.</summary>
    public required Canvas Layer;

    public required SceneObject PieceImage;

    /// <summary>The picture of the piece, and what it can be by colour.</summary>
    public required Image PiecePicture;
    public required IReadOnlyList<Sprite?> PieceColors;
    public required SpriteRenderer Render;

    /// <summary>By the joined sides, and again for the odd squares of the chequer.</summary>
    public required Sprite?[] PieceSprites;

    /// <summary>Its object shows while a piece lies here.</summary>
    public required Animator Anim;

    /// <summary>The shadow of a piece in flight.</summary>
    public required SceneObject ShadowGroup;

    public required SpriteRenderer CornerTL, CornerTR, CornerBL, CornerBR;

    /// <summary>Two for each corner: the second where neither side beside it is joined.</summary>
    public required Sprite?[] CornerSprites;

    public override void Reset(int life)
    {
        _cg = null;
        Anim.Object.Active = false;
        ShadowGroup.Active = false;
        PieceImage.Position = Vector3.Zero;
        Layer.Order = null;

        var coord = logicState!.GetOwnerCoord();
        var board = ((QZ_NerraStateJigsawBoard)logicState).Board;
        var id = board.GetBlock(coord)!.JigsawBoardID;
        var mask = 0;
        for (var i = 0; i < _dirList.Length; i++)
            if (board.GetBlock(coord + _dirList[i]) is { InvalidBlock: false } side && side.JigsawBoardID == id && side.IsJigsawBoardBlock())
                mask |= 1 << i;
        Render.Sprite = PieceSprites[mask + ((coord.x + coord.y) % 2 == 0 ? 0 : 16)];

        const int left = 1, up = 2, right = 4, down = 8;
        ShowCorner(CornerTL, 0, left | up);
        ShowCorner(CornerTR, 2, up | right);
        ShowCorner(CornerBL, 4, left | down);
        ShowCorner(CornerBR, 6, right | down);

        void ShowCorner(SpriteRenderer corner, int index, int sides) => corner.Sprite = CornerSprites[(mask & sides) == 0 ? index + 1 : index];
    }

    /// <summary>The callback never comes.</summary>
    public override void Pop(int param, Callback? popFinish) => OnDead();

    /// <summary>Flies a piece into its place.</summary>
    public void UpdateImage(Vector3 position, NodeValue color, Callback onComplete)
    {
        PiecePicture.Sprite = PieceColors[(int)color];
        Anim.Object.Active = true;
        ShadowGroup.Active = true;
        PieceImage.WorldPosition = position;
        PieceImage.LocalMoveTo(Vector3.Zero, FlyTime).OnEnd(() =>
        {
            ShadowGroup.Active = false;
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.JigsawMove);
            onComplete();
        });
    }

    public void HighlightSortingOrder(CanvasGroup group)
    {
        _cg = group;
        Layer.Order = QZ_GameNerraBoard.UpperOrder + QZ_EliminateConfiguration.Instance.JigsawBoardHighlight;
    }

    protected override void HandleFrame()
    {
        Render.Alpha = CornerTL.Alpha = CornerTR.Alpha = CornerBL.Alpha = CornerBR.Alpha = _cg?.Alpha ?? BoardAlpha;
    }
}
