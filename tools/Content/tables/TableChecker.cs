using static System.FormattableString;

namespace Content;

/// <summary>Puts rules to the tables. A rule is worded as what holds; the message names it with the row that breaks it.</summary>
public sealed class TableChecker(TableSet tables, ContentFolders folders, Problems problems)
{
    public ContentFolders Folders => folders;

    /// <summary>What helps in a level: chosen before it or used during it.</summary>
    public static bool IsBooster(int item) => item is
        VZ_UserItem.hammerId or VZ_UserItem.battleItem2 or VZ_UserItem.battleItem3
        or VZ_UserItem.preItem1 or VZ_UserItem.preItem2 or VZ_UserItem.preItem3;

    public IEnumerable<T> Rows<T>() => tables.Rows<T>();

    /// <summary>A rule for each row by itself.</summary>
    public void Each<T>(string rule, Func<T, bool> holds) => Each<T>(rule, (row, _) => holds(row));

    /// <summary>A rule for each row and the one before it, which is none for the first.</summary>
    public void Each<T>(string rule, Func<T, T?, bool> holds)
    {
        T? previous = default;
        foreach (var row in tables.FileOf<T>().Rows)
        {
            var data = (T)row.Data;
            if (!holds(data, previous))
                problems.Add(row.File, row.Line, rule);
            previous = data;
        }
    }

    /// <summary>A rule for the table as a whole. A broken one is reported at its last row.</summary>
    public void Whole<T>(string rule, Func<IReadOnlyList<T>, bool> holds)
    {
        var file = tables.FileOf<T>();
        if (!holds([.. tables.Rows<T>()]))
            problems.Add(file.Rows.Count > 0 ? file.Rows[^1].File : file.Name, file.Rows.Count > 0 ? file.Rows[^1].Line : 0, rule);
    }

    /// <summary>The ids count up from the first one without a gap, to <paramref name="last"/> if it is given.</summary>
    public void Ids<T>(Func<T, int> id, int first, int? last = null)
    {
        var next = first;
        Each<T>(Invariant($"ids count up from {first} without a gap"), row => id(row) == next++);
        if (last is { } end)
            Whole<T>(Invariant($"the last id is {end}"), rows => rows.Count == end - first + 1);
    }

    /// <summary>No two rows have the same key.</summary>
    public void Unique<T, TKey>(string rule, Func<T, TKey> key)
    {
        var seen = new HashSet<TKey>();
        Each<T>(rule, row => seen.Add(key(row)));
    }

    /// <summary>Rewards are two lists of one length, of known items and amounts above 0.</summary>
    public void Rewards<T>(Func<T, IReadOnlyList<int>> items, Func<T, IReadOnlyList<int>> counts)
    {
        Each<T>("items and counts are lists of one length", row => items(row).Count == counts(row).Count);
        Each<T>("counts are above 0", row => counts(row).All(count => count > 0));
        KnownItems(items);
    }

    public void KnownItems<T>(Func<T, IEnumerable<int>> items)
    {
        var known = Rows<GDEItemData>().Select(item => item.id).ToHashSet();
        Each<T>("every item has a row in tables/Item.csv", row => items(row).All(known.Contains));
    }

    public void KnownText<T>(Func<T, string> textId)
    {
        var known = Rows<GDETranslateData>().Select(text => text.TextId).ToHashSet();
        Each<T>("the text id has a row in texts/", row => known.Contains(textId(row)));
    }
}
