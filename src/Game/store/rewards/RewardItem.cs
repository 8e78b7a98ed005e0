/// <summary>The icon of one reward with its count.</summary>
public sealed partial class RewardItem : RewardItemEntry
{
    private const int CurrencySignLarger = 10;

    /// <summary>The item id.</summary>
    public required int itemType { get; init; }
    public required Text countTxt { get; init; }

    /// <summary>The function that built this icon; copies are built by it too.</summary>
    public required Func<int, RewardItem> Build { get; init; }

    /// <summary>A time of unlimited lives: 30min, 1h, 2h15min.</summary>
    public static string TimeText(int minutes) => Math.DivRem(minutes, RewardKinds.MinutesOfHour) switch
    {
        ( <= 0, _) => MinutesText(minutes),
        (var hours, 0) => HoursText(hours),
        var (hours, rest) => HoursText(hours) + MinutesText(rest),
    };

    public static string HoursText(int hours) => $"{hours}{TranslateManager.Instance.Translate(nameof(LanguageEnum.UI_Common_Hour))}";

    /// <summary>A copy of this icon as the last child of a parent.</summary>
    public RewardItem Instantiate(SceneObject parent)
    {
        var copy = Build(itemType);
        parent.Children.Add(copy.Object);
        return copy;
    }

    /// <param name="count">Thousandths of cash, minutes of unlimited lives, pieces of anything else.</param>
    /// <param name="prefix">Stands before a count of pieces.</param>
    public void InitView(int count, string? prefix = null) => countTxt.Value = itemType switch
    {
        VZ_UserItem.dollarId => VZ_GameUtility.TransformDollar(count, (int)countTxt.FontSize + CurrencySignLarger),
        VZ_UserItem.infiniteId => TimeText(count),
        _ => $"{prefix}{count}",
    };

    private static string MinutesText(int minutes) => $"{minutes}{TranslateManager.Instance.Translate(nameof(LanguageEnum.UI_Common_Minute))}";
}
