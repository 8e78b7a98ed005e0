using TamselFramework;

/// <summary>What both popups of a level gift have: its rewards on one or two rows, and something to do afterwards.</summary>
public abstract partial class LevelGiftView : StorePopup
{
    public const int lineCapacity = 3;

    protected Callback? closeAction { get; set; }

    public RewardItems rewardItems { get; private set; } = null!;
    public SceneObject line1 { get; private set; } = null!;
    public SceneObject line2 { get; private set; } = null!;

    public override void PostClose()
    {
        base.PostClose();
        closeAction?.Invoke();
    }

    /// <summary>More than fit on one row are shared out evenly. An item without an icon is left out.</summary>
    protected void LayOut(IReadOnlyList<int> ids, IReadOnlyList<int> counts)
    {
        line2.Active = ids.Count > lineCapacity;
        var onFirst = line2.Active ? (ids.Count + 1) / 2 : ids.Count;
        if (line2.Active)
            MakeRoomForSecondRow();
        if (ids.Contains(VZ_UserItem.dollarId))
            AddCashNotice();
        for (var i = 0; i < ids.Count; i++)
            if (rewardItems.GetItemByID(ids[i])?.Instantiate(i < onFirst ? line1 : line2) is { } reward)
            {
                reward.InitView(counts[i]);
                reward.Object.PoppingIn(i);
            }
    }
}
