using TamselFramework;

/// <summary>A coin or a banknote that flies to its counter, bursts there and is gone.</summary>
public sealed class VZ_CollectintDollarCoin : Component
{
    public const string Panel = "XQ_CollectCoin";

    public const int CoinId = 1, CashId = 6;

    public required Image image { get; init; }
    public Sprite? coinImage { get; init; }

    /// <summary>Any other item leaves the picture as it is.</summary>
    public void SetUp(int itemId)
    {
        if (itemId == CoinId)
            image.Sprite = coinImage;
        else if (itemId == CashId)
            image.Sprite = TranslateManager.Instance.TranslateItem("Dollar");
    }

    public void PlayDropOutAnimation(int itemId, Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_SwitchConfiguration.Instance;
        Fly(itemId, target, host, onComplete, new(config.BezierControlDisX, config.BezierControlDisY), config.CurvePointLittleCount, config.CollectTargetTime)
            .Insert(0, QZ_GameNerraEffect.Lift(host, config.CollectTargetTime));
    }

    public void PlayLastBonusAnimation(int itemId, Vector3 target, SceneObject host, Callback? onComplete)
    {
        var config = QZ_EliminateConfiguration.Instance;
        Fly(itemId, target, host, onComplete, new(config.BezierControlDisX, config.BezierControlDisY), config.CurvePointCount, config.LastBonusCollectTime);
    }

    private Sequence Fly(int itemId, Vector3 target, SceneObject host, Callback? onComplete, Vector2 bend, int points, float time)
    {
        SetUp(itemId);
        var random = Host.Current.Random;
        var start = host.WorldPosition;
        var control = new Vector3(start.X + random.Range(-bend.X, bend.X), start.Y + random.Range(-bend.Y, bend.Y), target.Z);
        // Not linked to the icon: the counters wait for the end also when its panel has been closed.
        return Host.Current.Tweens.Sequence()
            .Insert(0, QZ_GameNerraEffect.Walk(host, CurveUtility.GetBezierPoints([start, control, target], points), time))
            .OnComplete(() =>
            {
                if (Object.ActiveInTree)
                    QZ_GameNerraEffect.PlayEffect("FX_CollectTarget", BurstLayer(), target, 1, 1);
                onComplete?.Invoke();
                Object.Destroy();
            });
    }

    /// <summary>
    /// The layers of the board's effects are switched off when the prize is shown, and its panel is gone before the burst is.
    /// </summary>
    private SceneObject BurstLayer()
    {
        var panels = VZ_UIManager.Instance.GetHightLightLayer();
        return Object.IsBelow(panels) ? panels : Object.Parent!;
    }
}
