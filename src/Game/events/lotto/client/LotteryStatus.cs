namespace Lottery.Real;

/// <summary>Whether the day's lotto still takes tickets. The service sends these names.</summary>
public enum LotteryStatus { open, close }
