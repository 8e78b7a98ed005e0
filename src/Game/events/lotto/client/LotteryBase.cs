namespace Lottery.Real;

/// <summary>A lotto ticket: five numbers and a lucky one.</summary>
public sealed class LotteryBase
{
    public const int NumberCount = 5;

    /// <summary>A ticket of zeros.</summary>
    public LotteryBase() { }

    /// <param name="numbers">Anything but five of them gives five zeros.</param>
    public LotteryBase(long[] numbers, long luckNumber)
    {
        if (numbers.Length == NumberCount)
            _numbers = numbers;
        _luckNumber = luckNumber;
    }

    public long[] _numbers { get; } = new long[NumberCount];
    public long _luckNumber { get; }
}
