public sealed class RewardList
{
    public readonly List<MyReward> list = [];

    public RewardList() { }

    /// <summary>One reward for each count that is not 0; the place in the array is its <see cref="GiftType"/>.</summary>
    public RewardList(int[] counts) : this([.. Enumerable.Range(0, counts.Length).Select(type => (GiftType)type)], counts) { }

    /// <summary>One reward for each type whose count is not 0.</summary>
    public RewardList(IReadOnlyList<GiftType> types, IReadOnlyList<int> counts)
    {
        for (var i = 0; i < types.Count; i++)
            if (counts[i] != 0)
                list.Add(new MyReward(types[i], counts[i]));
    }
}
