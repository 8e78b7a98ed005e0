/// <summary>The base of a reward's icon and of the catalogue of such icons.</summary>
public abstract class RewardItemEntry : Component
{
    /// <summary>An item id with its icon.</summary>
    public sealed record Item(int itemType, RewardItem rewardItem);
}
