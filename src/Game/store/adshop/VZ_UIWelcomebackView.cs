/// <summary>Lists what the map has already granted to a player who comes back.</summary>
public sealed partial class VZ_UIWelcomebackView : StorePopup
{
    public const string Panel = "XQ_WelcomebackView";

    public required List<SceneObject> rewards { get; init; }
    public required List<Text> numbers { get; init; }

    /// <param name="reward">Coins, hammers, lives, and hours of unlimited lives.</param>
    public void Setup(IReadOnlyList<int> reward)
    {
        for (var i = 0; i < rewards.Count; i++)
        {
            var count = reward.ElementAtOrDefault(i);
            rewards[i].Active = count > 0;
            numbers[i].Value = (GiftType)i == GiftType.UnlimitedLive ? $"x{RewardItem.HoursText(count)}" : $"x{count}";
        }
    }
}
