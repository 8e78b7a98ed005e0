/// <summary>A cell of the common popup: the picture of one kind of reward with its count.</summary>
public sealed class VZ_UIReward : Component
{
    /// <summary>One for each kind, in the order of <see cref="GiftType"/>.</summary>
    public List<SceneObject> images { get; init; } = [];
    public Text number { get; init; } = null!;

    /// <summary>Leaves the cell as it is for an item that is no reward.</summary>
    public void UpdateInformation(int id, int count)
    {
        if (RewardKinds.ItemIds.Contains(id))
            Setup(new MyReward(RewardKinds.Of(id), count), "x");
    }

    public void Setup(MyReward reward, string extraText)
    {
        for (var i = 0; i < images.Count; i++)
            images[i].Active = i == (int)reward.type;
        number.Value = reward.type == GiftType.UnlimitedLive ? $"{reward.value}h" : $"{extraText}{reward.value}";
    }
}
