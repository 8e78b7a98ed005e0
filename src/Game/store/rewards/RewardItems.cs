/// <summary>The icons of everything that a view can show as a reward. They are samples: a view shows copies of them.</summary>
public sealed class RewardItems : RewardItemEntry
{
    public required List<Item> rewardItems { get; init; }

    /// <summary>The catalogue on a hidden object, to hang into a view's template.</summary>
    /// <param name="icon">Builds the icon of an item id; <see cref="RewardItem.InSlot"/> when left out.</param>
    public static SceneObject Template(Func<int, RewardItem>? icon = null)
    {
        List<Item> items = [.. RewardKinds.ItemIds.Append(VZ_UserItem.dollarId).Select(id => new Item(id, (icon ?? RewardItem.InSlot)(id)))];
        return new SceneObject("RewardItems")
        {
            Active = false,
            Components = { new RewardItems { rewardItems = items } },
            Children = { items.Select(static item => item.rewardItem.Object) },
        };
    }

    /// <summary>None for an item that has no icon.</summary>
    public RewardItem? GetItemByID(int itemID) => rewardItems.Find(item => item.itemType == itemID)?.rewardItem;

    /// <summary>Puts an icon with its count on a line for each reward. Those without a count or without an icon are left out.</summary>
    /// <param name="capacity">More rewards than this are shared between both lines; otherwise the second is hidden.</param>
    public List<RewardItem> FillLines(IEnumerable<int> ids, IEnumerable<int> counts, SceneObject line1, SceneObject line2, int capacity)
    {
        var rewards = ids.Zip(counts).Where(static reward => reward.Second > 0).ToList();
        line2.Active = rewards.Count > capacity;
        var onFirst = line2.Active ? (rewards.Count + 1) / 2 : rewards.Count;
        List<RewardItem> icons = [];
        foreach (var (index, (id, count)) in rewards.Index())
            if (GetItemByID(id)?.Instantiate(index < onFirst ? line1 : line2) is { } icon)
            {
                icon.InitView(count);
                icons.Add(icon);
            }
        return icons;
    }
}
