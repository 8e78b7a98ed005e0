/// <summary>Marks the page of the rules among the lottery's popups.</summary>
public sealed class LotteryRulseView : Component;
