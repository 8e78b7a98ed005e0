using TamselFramework;

/// <summary>
/// A plate of pizza over four cells, which loses a piece with each hit. What flies is a copy of the piece, so that the plate
/// keeps its own.
/// </summary>
public sealed class QZ_GameNerraNodeSnowMan : QZ_GameNerraHPNode
{
    public const string PieceTemplate = "Puzzle/PizzaPiece";

    private const float PlateDelay = 0.4f;

    /// <summary>The pieces that still lie there.</summary>
    private int left;

    /// <summary>When the last piece has flown off, or will.</summary>
    private float _lastPizzaFlyTime = -1;

    /// <summary>In the order in which they are taken.</summary>
    public IReadOnlyList<Image> Pizzas = [];

    public required ClipPlayer PlateAni;

    /// <summary>The least time from one piece to the next.</summary>
    public float PizzaFlyInterval;

    public Vector3 collectFinalScale = Vector3.One;
    public float scaleTime;

    public void AdjustGameNodePosition(IReadOnlyList<QZ_NerraNodeInstance> subNodes) => StandOver(subNodes);

    public override void Reset()
    {
        base.Reset();
        _lastPizzaFlyTime = -1;
        PlateAni.Rewind();
        left = Math.Min(HP, Pizzas.Count);
        for (var i = 0; i < Pizzas.Count; i++)
            Pizzas[i].Enabled = i >= Pizzas.Count - left;
    }

    public override void SetHPScene() { }

    public override Sprite? GetCurrentHPTexture() => null;

    public override void OnHPDown()
    {
        for (; left > Math.Max(HP, 0); left--)
            Take(Pizzas[^left]);
        ClickAni?.Play();
        if (HP <= 0)
            SetDeadAnim(PlayPizzaPlateAnimation);
    }

    public override void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType == InfluenceType.Click)
            ClickAni?.Play();
        else
            base.DoInfluenceAni(influPara);
    }

    /// <summary>The piece counts as on its way from the moment of the hit, also while it waits for the one before it.</summary>
    private void Take(Image pizza)
    {
        const QZ_GameTargetType target = QZ_GameTargetType.SnowMan;
        pizza.Enabled = false;
        var scene = QZ_NerraGameMain.QZ_NerraScene;
        var piece = Host.Current.Templates.Instantiate(PieceTemplate, QZ_GameMain.Instance!.ShadowLayer);
        piece.WorldPosition = pizza.Object.WorldPosition;
        piece.Rotation = pizza.Object.Rotation;
        var flight = piece.Get<QZ_FlyToTarget>()!;
        flight.SetConfig(collectFinalScale, scaleTime);
        flight.FlyToTargetCallback = () => scene.OnObjectTargetPop(target, piece);
        scene.PreObjectTargetPop(target, piece);

        _lastPizzaFlyTime = MathF.Max(Time.Now, _lastPizzaFlyTime + PizzaFlyInterval);
        MarloFramework.EngineTimer.StartTimer(_lastPizzaFlyTime - Time.Now, true, () =>
        {
            if (piece.IsAlive())
                flight.PlayPizzaFlyAnimation();
        });
    }

    /// <summary>The empty plate is cleared away over the tiles that fall into its place.</summary>
    private void PlayPizzaPlateAnimation(Callback finish)
    {
        Object.SetParent(QZ_GameMain.Instance!.ShadowLayer);
        PlateAni.Play();
        LogicTimer.Instance.StartTimer(PlateDelay, finish);
    }
}
