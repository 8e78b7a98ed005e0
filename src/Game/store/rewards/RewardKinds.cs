using static VZ_UserItem;

/// <summary>Which item each <see cref="GiftType"/> stands for, and its sprite.</summary>
public static class RewardKinds
{
    /// <summary>Unlimited lives are counted in minutes as an item, but in hours by packs and by their own popup.</summary>
    public const int MinutesOfHour = 60;

    private static readonly int[] itemIds = [diamondId, hammerId, staminaId, infiniteId, preItem1, preItem2, preItem3, battleItem2, battleItem3];

    private static readonly string[] sprites =
    [
        "icon-coins", "power-hammer", "icon-life", "icon-life-endless",
        "booster-rockets", "booster-bomb", "booster-ball", "power-super-hammer", "power-colour",
    ];

    /// <summary>In the order of <see cref="GiftType"/>.</summary>
    public static IReadOnlyList<int> ItemIds => itemIds;

    /// <summary>An item that is no kind of reward counts as coins.</summary>
    public static GiftType Of(int itemId) => (GiftType)Math.Max(0, Array.IndexOf(itemIds, itemId));

    public static string SpriteName(int itemId) => sprites[(int)Of(itemId)];
}
