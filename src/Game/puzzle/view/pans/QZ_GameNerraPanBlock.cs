/// <summary>A cell's ground, and its piece of the frame around the board.</summary>
public sealed class QZ_GameNerraPanBlock : VZ_BehaviourEx, IPooledComponent
{
    public const string TemplateName = "PuzzlePanBlock";

    /// <summary>The piece between four cells, so it stands half a cell to the right and below.</summary>
    public required Image Edge;

    public required Image Ground;

    /// <summary>The frame pieces by splice index. Nothing is drawn where all four cells are alike.</summary>
    public required IReadOnlyList<Sprite?> spliceList;

    /// <summary>The two tones of the chequer.</summary>
    public required IReadOnlyList<Sprite?> groundList;

    /// <summary>Shown on the cells that the exchange glove may take.</summary>
    public Func<SceneObject>? HighlightPrefab;

    private Image? _highLight;

    public void Setup(QZ_NerraBlockInstance block)
    {
        Edge.Sprite = spliceList[QZ_SpliceUtility.GetSpriteIndex(block, static cell => cell.IsSceneBlock())];
        Edge.Enabled = Edge.Sprite != null;
        Ground.Sprite = groundList[QZ_SpliceUtility.HasShadow(block)];
        Ground.Enabled = block.IsSceneBlock();

        if (HighlightPrefab == null)
            return;
        var highlight = HighlightPrefab();
        highlight.SetParent(Object, keepWorld: false);
        highlight.SetParent(block.ParentBoard.BoardView.GetGridLayer("BlockUpperLayer"));
        _highLight = highlight.Get<Image>();
        highlight.Active = false;
    }

    void IPooledComponent.OnSpawned() { }

    /// <summary>The mark stays with its board, which it would keep in memory.</summary>
    void IPooledComponent.OnDespawned() => _highLight = null;

    /// <summary>A pop passes over the cell. It shows nothing.</summary>
    public void DoHighlight() { }

    public void DoHighLightInExchangeGlove()
    {
        if (_highLight == null)
            return;
        var config = QZ_SwitchConfiguration.Instance;
        _highLight.Object.Active = true;
        _highLight.ColorBy(Color.White.Vector - _highLight.Color.Vector, config.HighlightTime + 0.7f).Ease(config.ExtraImageAlphaCurve1);
    }

    public void DisableHighLight()
    {
        if (_highLight is not { Object.Active: true })
            return;
        Host.Current.Tweens.Stop(_highLight);
        _highLight.Color = Color.Clear;
        _highLight.Object.Active = false;
    }

    public static SceneObject Build()
    {
        var assets = Host.Current.Assets;
        var (edge, ground) = (new Image { TakesPointer = false }, new Image { TakesPointer = false });
        return new SceneObject(TemplateName)
        {
            Size = QZ_GameNerraBoard.BLOCK_SIZE,
            Components =
            {
                new QZ_GameNerraPanBlock
                {
                    Edge = edge,
                    Ground = ground,
                    HighlightPrefab = GloveMark,
                    spliceList = [.. Enumerable.Range(0, QZ_SpliceUtility.Pieces)
                        .Select(index => QZ_SpliceUtility.PieceNames[index % 16] is { } name ? assets.Sprite("frame-" + name) : null)],
                    groundList = [assets.Sprite("cell-ground"), assets.Sprite("cell-ground-alt")],
                },
            },
            Children =
            {
                new SceneObject("Ground") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Components = { ground } },
                new SceneObject("Edge") { Size = QZ_GameNerraBoard.BLOCK_SIZE, Position = new(56, -56, 0), Components = { edge } },
            },
        };
    }

    /// <summary>Over the tile, which would hide it.</summary>
    private static SceneObject GloveMark()
    {
        var mark = EffectParts.Picture("GloveMark", "glove-mark", QZ_GameNerraBoard.BLOCK_SIZE, Color.Clear);
        mark.Components.Add(new Canvas { Order = QZ_GameNerraBoard.UpperOrder });
        return mark;
    }
}
