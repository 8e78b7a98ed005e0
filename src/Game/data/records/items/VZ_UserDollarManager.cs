using System.Globalization;
using ValueID = VZ_GameValueManager.ValueID;

/// <summary>The rules of cash: counted in thousandths, capped by login day, rounded to tens, shown in dollars or rupiah.</summary>
public sealed class VZ_UserDollarManager
{
    public const string TotalDollarKey = "DollarLimit";
    public const string SpinAndLevelDollarKey = "SpinLevelDollarLimit";
    public const string LevelPassDollarKey = "LevelPassDollarLimit";
    public const int Dollar_Rate = 1000;

    public static VZ_UserDollarManager Instance { get; } = new();

    /// <summary>Whether the player is in Indonesia and sees rupiah.</summary>
    public bool IsInIDA => Status.IsPlayerInYinNi();

    /// <summary>Rupiah for one dollar.</summary>
    public int IDARate => VZ_GameKeyValueManager.Instance.IntValue("ADNRate");

    public string DollarSymbol => IsInIDA ? "IDR" : "USD";

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    public string TransferDollarForUI(int amount) => ToShown(amount).ToString("#0.00", CultureInfo.InvariantCulture);

    public string TransferDollarForUIWithSign(int amount) => TransferDollarForUI(amount) + DollarSymbol;

    /// <param name="signSize">The font size of the currency sign behind the amount.</param>
    public string TransferDollarForUIWithSign(int amount, int signSize) =>
        ToShown(amount).ToString(IsInIDA ? "#0" : "#0.00", CultureInfo.InvariantCulture) + $"<size={signSize}> {DollarSymbol}</size>";

    /// <summary>What a price takes from the balance. None without a rate, and when no balance could be that large.</summary>
    /// <param name="shown">In thousandths of what the player sees: rupiah in Indonesia.</param>
    public int? PriceInCash(long shown)
    {
        var rate = IsInIDA ? IDARate : 1;
        if (rate <= 0)
            return null;
        // Up, or small prices would cost nothing.
        var price = (shown + rate - 1) / rate;
        return price <= int.MaxValue ? (int)price : null;
    }

    /// <summary>All cash is limited alike.</summary>
    public int LimitCount(DollarLimit dollarLimit) => VZ_GameKeyValueManager.Instance.IntValue(TotalDollarKey) * Dollar_Rate;

    public DollarLimit TransferLimit(DollarSource dollarSource) => dollarSource switch
    {
        DollarSource.GameLevel or DollarSource.SpinGame or DollarSource.FreeSpinGame => DollarLimit.SpinAndLevel,
        DollarSource.LevelPass => DollarLimit.LevelPass,
        _ => DollarLimit.Total,
    };

    /// <summary>Rounds to tens, halves away from zero.</summary>
    /// <param name="withStandard">Whether to pay less, the more cash the player already has.</param>
    public int GetDollar(int count, bool withStandard)
    {
        var multiplier = withStandard ? VZ_GameStandardManager.Instance.GetStandardNumber() : 1;
        return (int)MathF.Round(multiplier * count / 10, MidpointRounding.AwayFromZero) * 10;
    }

    public bool IsLimited(int count, DollarLimit dollarLimit) =>
        GetLimitDollar() < (long)Status.GetDollarCount(dollarLimit) + GetDollar(count, dollarLimit == DollarLimit.SpinAndLevel);

    /// <summary>What the player may have earned by today.</summary>
    public int GetLimitDollar() => LimitOfDay(Status.GetAccumulateLogin() - 1);

    public bool IsSpinLimitedNextDay(int count, bool withStandard) =>
        LimitOfDay(Status.GetAccumulateLogin()) < (long)Status.GetDollarCount(DollarLimit.SpinAndLevel) + GetDollar(count, withStandard);

    /// <returns>False when the cap refuses it. A spin may reach into the cap of the next day.</returns>
    public bool TryAddDollar(int count, DollarSource dollarSource, string? trigger)
    {
        if (IsLimited(count, TransferLimit(dollarSource)) && (dollarSource != DollarSource.SpinGame || IsSpinLimitedNextDay(count, true)))
            return false;

        count = GetDollar(count, dollarSource is DollarSource.SpinGame or DollarSource.FreeSpinGame);
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.dollarId, count, trigger);
        if (count <= 0)
            return true;

        Status.SetPlayerMaxDollar(Status.GetPlayerMaxDollar() + count);
        if (dollarSource is DollarSource.GameLevel or DollarSource.SpinGame)
            Status.RecordSpinAndLevelDollar(count);
        else if (dollarSource == DollarSource.LevelPass)
            Status.RecordLevelPassDollar(count);

        // In a level the cash view would be in the way, and the login bonus shows its cash itself.
        if (dollarSource is DollarSource.SpinGame or DollarSource.FreeSpinGame or DollarSource.LevelPass
            && count > VZ_GameValueManager.Instance.GetValue(ValueID.SuccessDollarLimit).Value)
            VZ_UserStatusManager.bNeedShowDollar = true;
        return true;
    }

    /// <summary>The day counts from 0; the last row holds for all later days.</summary>
    private static int LimitOfDay(int day) =>
        VZ_GameDollarMaxManager.Instance.GetMaxDollarCount(Math.Min(day, VZ_GameDollarMaxManager.Instance.GetItemCount() - 1));

    private float ToShown(int amount) => (float)amount / Dollar_Rate * (IsInIDA ? IDARate : 1);
}
