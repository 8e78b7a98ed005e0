/// <summary>A theme of the map.</summary>
public sealed class GameTheme(string name, string desc, bool free, string iapId, string notice, string price, int id, int timerId, string shownName = "")
{
    public string ThemeName { get; set; } = name;
    public string UnlockDesc { get; set; } = desc;
    public bool IsFree { get; set; } = free;
    public string ProductId { get; set; } = iapId;
    public string NoticeKey { get; set; } = notice;
    public string Price { get; set; } = price;
    /// <summary>
    /// Starts false, as bHaveFreeTrial does: the constructor takes no value for either, so they are
    /// set after creation.
    /// </summary>
    public bool IsInEvent { get; set; }

    /// <summary>-1 before it has started.</summary>
    public float Progress { get; set; } = -1;

    public int ThemeId { get; set; } = id;
    public int TimerId { get; set; } = timerId;
    public bool bHaveFreeTrial { get; set; }
    /// <summary>
    /// Stays "" when the constructor gets no shown name; there is no fallback to ThemeName here.
    /// </summary>
    public string ShownName { get; set; } = shownName;
}
