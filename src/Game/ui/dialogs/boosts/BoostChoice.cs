using static QZ_NerraBoostManager;

/// <summary>The boosts that a player has picked for the next level, and the one that a video would add.</summary>
public sealed class BoostChoice
{
    // By slot.
    public static readonly OpenLevelType[] ITEM_OpenLevel = [OpenLevelType.preBooster1, OpenLevelType.preBooster2, OpenLevelType.preBooster3];
    private static readonly BoostItemType[] boostItemTypes = [BoostItemType.HORV, BoostItemType.Area, BoostItemType.All];

    private readonly bool[] _selectStatus = new bool[3];
    private int _extraItemIndex = -1;

    /// <summary>The slot whose boost comes with the video. It is drawn when it is first asked for.</summary>
    public int Extra => _extraItemIndex < 0 ? _extraItemIndex = Draw() : _extraItemIndex;

    /// <summary>Whether the boost of a slot is picked.</summary>
    public bool this[int slot] { get => _selectStatus[slot]; set => _selectStatus[slot] = value; }

    public void Clear() => Array.Clear(_selectStatus);

    public void DrawAnotherExtra()
    {
        var last = _extraItemIndex;
        while (_extraItemIndex == last)
            _extraItemIndex = Draw();
    }

    /// <summary>Tells the next level. It takes from the player those that find a place on its board; the extra one is free.</summary>
    public void HandOver(bool withExtra)
    {
        var levels = VZ_GameLevelManager.Instance;
        levels.ClearLevelItem();
        levels.FreeGoLevelItem = withExtra ? VZ_UserItem.BoostIds[Extra] : -1;
        levels.FreeBoostItemType = withExtra ? boostItemTypes[Extra] : null;
        if (withExtra)
            levels.SetGoLevelItem(VZ_UserItem.BoostIds[Extra]);
        sBoost = Enumerable.Range(0, _selectStatus.Length).Sum(slot => _selectStatus[slot] ? 1 << slot : 0);
    }

    private static int Draw() => Host.Current.Random.Range(0, 100) switch { < 40 => 0, < 80 => 1, _ => 2 };
}
