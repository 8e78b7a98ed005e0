/// <summary>Item ids with their amounts. They are paid and shown in the order in which each item first came.</summary>
public sealed class LotteryRewards : OrderedDictionary<int, int>
{
    public void Collect(int item, int count) => this[item] = this.GetValueOrDefault(item) + count;
}
