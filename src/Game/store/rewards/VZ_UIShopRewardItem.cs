/// <summary>A slot that shows one of the goods in a gift box of the ad shop.</summary>
public sealed partial class VZ_UIShopRewardItem : Component
{
    private const string Hit = "hit";

    public required Image icon { get; init; }
    public required Text itemCount { get; init; }

    /// <summary>In the order of <see cref="GiftType"/>.</summary>
    public required List<Sprite?> images { get; init; }

    /// <param name="count">Minutes for unlimited lives.</param>
    public void Setup(int id, int count)
    {
        var type = RewardKinds.Of(id);
        icon.Sprite = images[(int)type];
        icon.SetNativeSize();
        itemCount.Value = type == GiftType.UnlimitedLive ? RewardItem.TimeText(count) : $"{count}";
        Get<Animator>()!.SetTrigger(Hit);
    }
}
