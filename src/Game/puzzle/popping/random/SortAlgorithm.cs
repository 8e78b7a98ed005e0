using MarloFramework;

/// <summary>List operations that draw from the seeded generator.</summary>
public static class SortAlgorithm
{
    public static void DoSwitch<T>(IList<T> list, int i, int j)
    {
        if (i != j)
            (list[i], list[j]) = (list[j], list[i]);
    }

    public static void Shuffle<T>(IList<T> list)
    {
        for (var left = list.Count; left > 1; left--)
            DoSwitch(list, left - 1, DrumoRandom.Range(0, left));
    }

    /// <summary>
    /// Draws members without putting them back; the list is reordered. Asked for all of them or more,
    /// it answers with the very list it was given.
    /// </summary>
    public static List<T> GetRandomMembers<T>(List<T> list, int count)
    {
        if (count >= list.Count)
            return list;

        var members = new List<T>(count);
        for (var left = list.Count; members.Count < count; left--)
        {
            DoSwitch(list, left - 1, DrumoRandom.Range(0, left));
            members.Add(list[left - 1]);
        }
        return members;
    }

    /// <summary>The index of a random element that the predicate accepts, or -1.</summary>
    public static int RandAccept<T>(IReadOnlyList<T> list, Predicate<T> accept)
    {
        var accepted = 0;
        for (var i = 0; i < list.Count; i++)
            if (accept(list[i]))
                accepted++;

        var rest = DrumoRandom.Range(0, accepted);
        for (var i = 0; i < list.Count; i++)
            if (accept(list[i]) && rest-- == 0)
                return i;
        return -1;
    }
}
