namespace Tests.Week;

/// <summary>What the screens have promised and asked, line by line.</summary>
internal sealed class Books
{
    private readonly List<(string Source, Good Good, int Count)> lines = [];

    public int this[Good good] => lines.Where(line => line.Good == good).Sum(line => line.Count);

    public void Note(string source, Good good, int count) => lines.Add((source, good, count));

    public void Note(string source, IEnumerable<(Good Good, int Count)> goods, int times = 1)
    {
        foreach (var (good, count) in goods)
            Note(source, good, times * count);
    }

    /// <summary>What counters show must be the sum of the lines.</summary>
    public void Check(List<(Good Good, int Count)> counters)
    {
        Assert.NotEmpty(counters);
        foreach (var (good, count) in counters)
            Assert.True(this[good] == count, $"{good}: {count} shown, {this[good]} promised. The last lines:\n{string.Join('\n', lines.TakeLast(12))}");
    }
}
