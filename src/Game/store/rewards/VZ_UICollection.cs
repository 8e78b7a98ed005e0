using TamselFramework;

/// <summary>One coin or banknote that flies into its counter. It only shows: the goods were granted before.</summary>
public sealed partial class VZ_UICollection : Component
{
    private const int PathPoints = 20;
    private const float EffectStays = 1.5f;

    /// <summary>Builds what sparkles on the counter when the icon arrives.</summary>
    public required Func<SceneObject> Effect { get; init; }

    /// <summary>The coin; it carries particles.</summary>
    public required SceneObject item1 { get; init; }

    /// <summary>The banknote.</summary>
    public required SceneObject item2 { get; init; }

    public float collectTime { get; private set; } = 1.5f;
    public SceneObject? currentObj { get; private set; }
    public SceneObject? target { get; private set; }

    /// <summary>How far the bend of a flight may lie from its start, in world units: a quarter of the screen's height.</summary>
    private static float Spread => Host.Current.Screen.Height / 2 / Screen.PointsPerUnit / 2;

    public void SetUp(int itemID)
    {
        var isCash = itemID == VZ_UserItem.dollarId;
        currentObj = isCash ? item2 : item1;
        currentObj.Active = true;
        if (!isCash)
            item1.GetInChildren<Particles>()!.Play();
        VZ_GameSoundManager.Instance?.PlaySFX(isCash ? "CollectingDollar" : "CollectingCoin");
        collectTime = VZ_OsgarGlobals.Instance.LoginBonusCollectTime;
    }

    /// <summary>Flies along a random curve and then destroys its object.</summary>
    /// <param name="start">Where the icon stands, in the world.</param>
    /// <param name="index">The icons of one flight are numbered from <see cref="VZ_OsgarGlobals.LoginBonusCollectCount"/> down to 1.</param>
    /// <param name="onFirstComplete">Runs when the icon with the highest number arrives.</param>
    /// <param name="onLastComplete">Runs when icon 1 arrives.</param>
    public void PlayCollectionAnimation(int itemId, Vector3 start, SceneObject target, int index, Callback? onFirstComplete, Callback? onLastComplete)
    {
        SetUp(itemId);
        this.target = target;

        var random = Host.Current.Random;
        var side = random.Range(0, 2) == 1 ? -1 : 1;
        var end = target.WorldPosition;
        var bend = new Vector3(start.X + side * random.Range(-Spread, Spread), start.Y + side * random.Range(-Spread, Spread), end.Z);
        var points = CurveUtility.GetBezierPoints([start, bend, end], PathPoints);

        var step = collectTime / points.Length;
        var flight = Host.Current.Tweens.Sequence();
        for (var k = 1; k < points.Length; k++)
            flight.Insert(step * (k - 1), currentObj!.MoveBy(points[k] - points[k - 1], step));
        flight.LinkTo(Object).OnComplete(() =>
        {
            if (index == VZ_OsgarGlobals.Instance.LoginBonusCollectCount)
                onFirstComplete?.Invoke();
            if (index == 1)
                onLastComplete?.Invoke();
            SparkleOnTarget();
            Object.Destroy();
        });
    }

    private void SparkleOnTarget()
    {
        if (!target.IsAlive())
            return;
        var effect = Effect();
        target.Children.Add(effect);
        (effect.Position, effect.Scale) = (Vector3.Zero, Vector3.One);
        EngineTimer.Instance.StartTimer(EffectStays, effect.Destroy);
    }
}
