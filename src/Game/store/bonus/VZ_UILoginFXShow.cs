using TamselFramework;

/// <summary>Shows the reward of a day in the middle of the screen, and sends coins and cash from there to their counter.</summary>
public sealed partial class VZ_UILoginFXShow : Component
{
    private int itemId;
    private Vector3 start;
    private SceneObject? target;
    private Callback? OnFirstComplete, OnLastComplete;

    public required Image icon { get; init; }

    /// <summary>In the order of <see cref="VZ_UserItemManager.ItemIdSeries"/>.</summary>
    public required Sprite?[] icons { get; init; }
    public required Text rewardCount { get; init; }

    /// <summary>Makes one flying icon, with a <see cref="VZ_UICollection"/>.</summary>
    public required Func<SceneObject> FxRewrad { get; init; }

    /// <param name="target">None for what has no counter: nothing flies, and both callbacks run when the effect ends.</param>
    public void SetUp(int id, int count, Vector3 start, SceneObject? target, Callback? onFirstComplete, Callback? onLastComplete)
    {
        (itemId, this.start, this.target, OnFirstComplete, OnLastComplete) = (id, start, target, onFirstComplete, onLastComplete);
        rewardCount.Value = id == VZ_UserItem.dollarId ? VZ_GameUtility.TransformDollar(count, 40) : $"{count}";
        icon.Sprite = VZ_UILoginBonusView.IconOf(id, icons) ?? icon.Sprite;
    }

    public void OnFinishAnim()
    {
        Object.Destroy();
        if (!target.IsAlive())
        {
            OnFirstComplete?.Invoke();
            OnLastComplete?.Invoke();
            return;
        }
        for (var number = VZ_OsgarGlobals.Instance.LoginBonusCollectCount; number >= 1; number--)
        {
            var flying = FxRewrad();
            VZ_TransformUtility.SetParent(flying, Object.Parent!);
            flying.Get<VZ_UICollection>()!.PlayCollectionAnimation(itemId, start, target, number, OnFirstComplete, OnLastComplete);
        }
    }
}
