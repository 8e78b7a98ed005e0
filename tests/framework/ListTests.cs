/*
 * Checks the list and array helpers on small inputs, with attention to duplicates, empty lists and
 * null entries. It also pins down which calls change the list they are given and which return a
 * new one.
 */
namespace Tests.Framework;

public sealed class ListTests
{
    [Fact]
    public void Lists_are_built_searched_and_cut()
    {
        List<int> list = [5, 9, 9, 2];
        Comparison<int> byValue = Comparer<int>.Default.Compare;
        // The upper bound of CreateIntList(2, 5) is left out. With 9 in the list twice, searches
        // report the first index, while IntersectList keeps both. The sum of 25 after SubtractList
        // shows that the list itself was not cut. An empty list satisfies "all" but not "any", and
        // does not count as all the same.
        Assert.Multiple(
            () => Assert.Equal([2, 3, 4], VZ_ListUtility.CreateIntList(2, 5)),
            () => Assert.Equal([7, 7, 7], VZ_ListUtility.CreateIntList(7, 0, 3)),
            () => Assert.Equal(1, VZ_ListUtility.Find(list, x => x == 9)),
            () => Assert.Equal(-1, VZ_ListUtility.Find(list, x => x == 3)),
            () => Assert.Equal([1, 2], VZ_ListUtility.FindAllIndexes(list, 9)),
            () => Assert.Equal((9, 2), (VZ_ListUtility.FindMaxItem(list, byValue), VZ_ListUtility.FindMinItem(list, byValue))),
            () => Assert.Equal(1, VZ_ArrayExtend.FindMaxValueIndex(list)),
            () => Assert.Equal([9, 9], VZ_ListUtility.IntersectList(list, [9])),
            () => Assert.Equal([5, 2], VZ_ListUtility.SubtractList(list, [9])),
            () => Assert.Equal(25, VZ_ListUtility.FoldList(list, (a, b) => a + b)),
            () => Assert.Equal("x5992", VZ_ListUtility.FoldList(list, "x", (text, x) => text + x)),
            () => Assert.True(VZ_ListUtility.IsAllElementsSatisfied<int>([], _ => false)),
            () => Assert.False(VZ_ListUtility.IsAnyElementSatisfied<int>([], _ => true)),
            () => Assert.False(VZ_ListUtility.IsAllElementsSame<int>([])),
            () => Assert.Equal(new Dictionary<int, int> { [1] = 2 }, VZ_ListUtility.SwitchDictionary(new Dictionary<int, int> { [1] = 2 })));
    }

    [Fact]
    public void What_a_handler_appends_is_visited_too()
    {
        List<int> list = [3];
        // 3 appends 2, which appends 1, which appends 0, and 0 appends nothing. A foreach over the
        // list would throw on the first change. A handler that keeps appending would keep the loop
        // going.
        VZ_ListUtility.ForEach(list, x => { if (x > 0) list.Add(x - 1); });
        Assert.Equal([3, 2, 1, 0], list);
    }

    [Fact]
    public void Arrays_keep_or_change_their_length()
    {
        string?[] array = ["a", null, "c"];
        // Null can be searched for like any other value.
        Assert.Equal((1, 2, -1), (VZ_ArrayExtend.Find(array, null), VZ_ArrayExtend.Find(array, "c"), VZ_ArrayExtend.Find(array, "d")));
        // When the length already fits, the same array comes back rather than a copy.
        Assert.Same(array, VZ_ArrayExtend.SetLength(array, 3));
        // The factory fills only the added place; the null at index 1 stays and prints as nothing.
        Assert.Equal("a,,c,new", string.Join(',', VZ_ArrayExtend.SetLength(array, 4, () => "new")));
        Assert.Equal("a", Assert.Single(VZ_ArrayExtend.SetLength(array, 1)));

        List<int> list = [1, 2];
        VZ_ArrayExtend.SetAll(list, 7, 3);
        // The count can lengthen the list but does not shorten it: with 1 given, all three items
        // are still set to 8.
        VZ_ArrayExtend.SetAll(list, 8, 1);
        Assert.Equal([8, 8, 8], list);
    }
}
