/// <summary>A popup of the lottery that only tells something: the rules, or a warning.</summary>
public sealed partial class LotteryInfoView : LotteryPopup;
