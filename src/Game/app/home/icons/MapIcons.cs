/// <summary>The icons of the features that bring none of their own.</summary>
public static class MapIcons
{
    private const float Scale = 1.2f;

    /// <summary>Seconds between two checks for a video. Each check writes a line to the log, so they are rare.</summary>
    private const float AdInterval = 15;

    /// <summary>
    /// Kept as ids and translated at each look, not once at start.
    /// </summary>
    private static readonly TextId Claim = LanguageEnum.UI_Button_Claim, Free = LanguageEnum.UI_Common_Free;

    /// <summary>
    /// Gives a state in both cases, so this icon never hides itself.
    /// </summary>
    public static SceneObject LoginBonus(Action click) => MapIcon.Template("LoginBonusIcon", Kit.Decor("icon-calendar", Scale), click, static () =>
    {
        // Read once, so that the date and the time of day belong to the same moment even around
        // midnight. At 22:30 the countdown starts from 5400 seconds.
        var now = UnbiasedTime.Instance.Now;
        return VZ_LoginBonusManager.Instance.CanClaim
            ? new(Claim.Translate(), IsDue: true)
            : new(Countdown(now.Date.AddDays(1) - now));
    });

    /// <summary>
    /// Shown only while a gift is open, counting down to the tick at which it ends.
    /// </summary>
    public static SceneObject NewPlayerGift(Action click) => MapIcon.Template("NewPlayerGiftIcon", Kit.Decor("icon-welcome", Scale), click, static () =>
        VZ_NewPlayerGiftController.Instance is var gift && gift.CheckOpenCurrentGift()
            ? new(Countdown(TimeSpan.FromTicks(gift.GetOpenGiftTick() - UnbiasedTime.Instance.Now.Ticks)))
            : null);

    public static SceneObject Lotto(Action click) =>
        MapIcon.Template("LottoIcon", Kit.Decor("icon-lotto", Scale), click, static () => new(new TextId("UI_Map_Lotto").Translate()));

    /// <summary>
    /// Readiness is asked for only every 15 seconds or after a popup closes, so the icon can lag
    /// behind it.
    /// </summary>
    public static SceneObject FreeCoins(Action click, Func<bool> isReady) => MapIcon.Template(
        "FreeCoinsIcon", Kit.Decor("icon-coins", Scale).Holding(Kit.Decor("icon-video", 0.56f).At(-41, -30)), click,
        () => isReady() ? new(Free.Translate(), IsDue: true) : null, AdInterval);

    /// <summary>
    /// The cast drops fractions: 59.9 seconds count as 59.
    /// </summary>
    private static string Countdown(TimeSpan left) => UIUtility.GetTimeText((int)left.TotalSeconds);
}
