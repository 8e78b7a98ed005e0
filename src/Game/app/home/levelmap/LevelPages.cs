/// <summary>Where levels lie on a list of pages that repeats for ever. In pass 0, which begins with level 1, the first page lacks some buttons.</summary>
/// <param name="counts">The buttons of each page.</param>
/// <param name="dropped">How many the first page lacks in pass 0.</param>
public sealed class LevelPages(IReadOnlyList<int> counts, int dropped)
{
    public int ButtonCount { get; } = counts.Sum();

    /// <summary>The pass that holds the level after the cleared one.</summary>
    public int Pass(int cleared) => (cleared + dropped) / ButtonCount;

    /// <summary>The page that holds it.</summary>
    public int Page(int cleared)
    {
        var (page, rest) = (0, (cleared + dropped) % ButtonCount);
        while ((rest -= counts[page]) >= 0)
            page++;
        return page;
    }

    /// <summary>The first level of the page before this one, or 1 when there is none before.</summary>
    public int StartOfPageBefore(int page, int pass)
    {
        var startOfPass = pass * ButtonCount - dropped + 1;
        return Math.Max(1, page == 0 ? startOfPass - counts[^1] : startOfPass + counts.Take(page - 1).Sum());
    }
}
