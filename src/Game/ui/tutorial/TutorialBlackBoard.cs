/// <summary>What a running lesson allows. None of it is saved.</summary>
public sealed class TutorialBlackBoard : SimpleSingleton<TutorialBlackBoard>
{
    /// <summary>
    /// The first level at which each item is open: the first item is still flagged at level 12 and
    /// free at 13.
    /// </summary>
    private const int _item1EnableLevel = 13, _item2EnableLevel = 19, _item3EnableLevel = 25;
    private const int _hammerEnableLevel = 10, _supperHammerEnableLevel = 16, _gloveEnableLevel = 27;
    /// <summary>
    /// The strings hold the true sense: a flag that is present marks an item as not open yet,
    /// though the constants speak of enabling.
    /// </summary>
    private const string _item1EnableFlag = "DISABLE_ITEM_1", _item2EnableFlag = "DISABLE_ITEM_2", _item3EnableFlag = "DISABLE_ITEM_3";
    private const string _hammerEnableFlag = "DISABLE_HAMMER", _supperHammerEnableFlag = "DISABLE_SUPERHAMMER", _gloveEnableFlag = "DISABLE_GLOVE";

    /// <summary>
    /// Being a set, it takes a flag twice without harm, and one reset is enough to remove it.
    /// </summary>
    private readonly HashSet<string> _currentFlags = [];
    private readonly List<int> _limitedBlocks = [];

    /// <summary>Only some cells answer a tap.</summary>
    public static bool HasLimitedBlocks => Instance._limitedBlocks.Count > 0;

    public static void SetFlag(string name) => Instance._currentFlags.Add(name);

    public static void ResetFlag(string name) => Instance._currentFlags.Remove(name);

    public static bool HasFlag(string name) => Instance._currentFlags.Contains(name);

    /// <summary>These cells answer, in place of those before. No cells are no limit.</summary>
    public static void AddLimitedBlocks(List<int> blocks)
    {
        // Without this the cells of two locks would add up. The numbers are copied, so the caller
        // may change its list afterwards.
        ClearLimitedBlocks();
        Instance._limitedBlocks.AddRange(blocks);
    }

    public static void ClearLimitedBlocks() => Instance._limitedBlocks.Clear();

    /// <summary>
    /// Compares with block.Index, so the list must hold those numbers, as
    /// TutorialAction.SetLimitedBlocks supplies them.
    /// </summary>
    public static bool IsBlockCanClick(QZ_NerraBlockInstance block) => !HasLimitedBlocks || Instance._limitedBlocks.Contains(block.Index);

    /// <summary>Flags the boosts and powers that come after that level.</summary>
    public void FetchServerDataReSetFlag(int level)
    {
        // Each flag is written either way, so a repeated call also corrects older flags. At level
        // 16 the flags for 10, 13 and 16 go, and those for 19, 25 and 27 are set.
        SetFlagAction(_item1EnableFlag, level >= _item1EnableLevel);
        SetFlagAction(_item2EnableFlag, level >= _item2EnableLevel);
        SetFlagAction(_item3EnableFlag, level >= _item3EnableLevel);
        SetFlagAction(_hammerEnableFlag, level >= _hammerEnableLevel);
        SetFlagAction(_supperHammerEnableFlag, level >= _supperHammerEnableLevel);
        SetFlagAction(_gloveEnableFlag, level >= _gloveEnableLevel);
    }

    public void SetFlagAction(string flag, bool isReset)
    {
        if (isReset)
            ResetFlag(flag);
        else
            SetFlag(flag);
    }
}
