using StandIns;

namespace Tests.Store;

/// <summary>A gallery scene of bonus, gifts or cash-out, with what their tests ask of it.</summary>
internal sealed class CashGame : HeadlessGame
{
    public const int Coins = VZ_UserItem.diamondId, Cash = VZ_UserItem.dollarId;

    public CashGame(string scene, string country = "US", Action<StandInWorld>? prepare = null) : base(new() { Scene = scene, Country = country, Frame = 0.1f })
    {
        World.Ads.Script(AdEnding.Reward, 0.2f);
        prepare?.Invoke(World);
        Arrive();
    }

    public static QZ_OrvikCouponManager Manager => QZ_OrvikCouponManager.Instance!;

    /// <summary>What the player gains while something happens, such as "1:500 401:2".</summary>
    public static string Gain(Action happens)
    {
        var before = VZ_UserItemManager.ItemIdSeries.ToDictionary(id => id, Count);
        happens();
        return string.Join(' ', before.Where(item => Count(item.Key) != item.Value).Select(item => $"{item.Key}:{Count(item.Key) - item.Value}"));
    }

    /// <summary>Waits for the scene and its services, also after a restart.</summary>
    public void Arrive()
    {
        Until(() => QZ_OrvikCouponManager.Instance != null);
        Pass(1.5f);
    }

    public void Type(string field, string text)
    {
        Tap(field);
        Host.Input.Type(text);
        Step();
    }

    /// <summary>The code that the stand-in shows in place of a text message.</summary>
    public string SentCode()
    {
        Until(() => !Manager.IsBlocking());
        return string.Concat(TextsOf(Host.Scenes.FindObject(StandInScreen.StripName)!)[^1].Where(char.IsAsciiDigit));
    }

    /// <summary>Title and text of the popup that says why something failed, which is then closed.</summary>
    public string Refusal()
    {
        var view = Until<VZ_UIVerifyFailView>();
        var said = $"{view.WarningTitle.Value}: {view.WarningText.Value}";
        Tap("UI_Button_OK");
        Until(() => !view.IsAlive());
        return said;
    }
}
