using Quarvel.Air.Analytics;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

/// <summary>
/// The player's item counts. They lie in the status record and are saved with it; a file of their own comes from
/// an older version and is only ever read.
/// </summary>
public sealed class VZ_UserItem : VZ_UserData
{
    public const int goldId = 0;
    public const int diamondId = 1; // the coins of the game
    public const int loveId = 2;
    public const int magicId = 3;
    public const int staminaId = 4; // lives
    public const int skinCoinId = 5;
    public const int dollarId = 6; // cash, in thousandths
    public const int Ticket = 7;
    public const int hammerId = 401;
    public const int battleItem2 = 402;
    public const int battleItem3 = 403;
    public const int preItem1 = 501;
    public const int preItem2 = 502;
    public const int preItem3 = 503;
    public const int crystalId = 601;
    public const int infiniteId = 1001; // minutes of unlimited lives, never a count
    public const int fragIdBase = 2000;
    public const int fragKindNum = 5;
    public const int frag1 = 2001;
    public const int frag2 = 2002;
    public const int frag3 = 2003;
    public const int frag4 = 2004;
    public const int frag5 = 2005;

    public const int initialStamina = 5;
    public const int initialGold = 0;
    public const int initialDiamond = 0;

    public const string SaveName = "UserItem";

    private const string mDicName = "UserItems";

    /// <summary>What is used during a level, in the order of the buttons.</summary>
    public static readonly int[] PowerIds = [hammerId, battleItem2, battleItem3];

    /// <summary>What is chosen before a level, in the order of the slots.</summary>
    public static readonly int[] BoostIds = [preItem1, preItem2, preItem3];

    /// <summary>Reads the file of an older version.</summary>
    internal VZ_UserItem(int userId) : base(userId) { }

    /// <param name="items">The counts of the status record, not a copy.</param>
    internal VZ_UserItem(Dictionary<int, int> items) => UserObfuItems = items;

    /// <summary>What the file of an older version held, if it did.</summary>
    public Dictionary<int, int>? UserItems { get; private set; }

    /// <summary>The live counts.</summary>
    public Dictionary<int, int> UserObfuItems { get; } = [];

    public override string GetFileName() => SaveName;

    public override void Write(VZ_SaveWriter writer) => writer.WriteDictionary(TagWithId(mDicName), UserItems ?? []);

    public override void Read(VZ_SaveReader reader) => UserItems = reader.ReadDictionary<int, int>(TagWithId(mDicName));

    public override void Save() => VZ_UserStatusManager.Instance.SaveData();

    public void AddItem(int id, int count, string? triggerEvent)
    {
        SetItem(id, int.CreateSaturating((long)GetUserItemNumber(id) + count));
        Changed(id, count, triggerEvent, isReduce: false);
    }

    public bool TryRemoveItem(int id, int count, string? triggerEvent)
    {
        if (!HasEnoughItem(id, count))
            return false;
        if (UserObfuItems.ContainsKey(id))
            SetItem(id, GetUserItemNumber(id) - count);
        Changed(id, count, triggerEvent, isReduce: true);
        return true;
    }

    public void SetItem(int id, int count) => UserObfuItems[id] = count;

    public bool HasEnoughItem(int id, int count) => GetUserItemNumber(id) >= count;

    public int GetUserItemNumber(int id) => UserObfuItems.GetValueOrDefault(id);

    public void ResetItems()
    {
        UserObfuItems.Clear();
        AddItem(staminaId, initialStamina, nameof(ETrigger.ResetItems));
        AddItem(goldId, initialGold, nameof(ETrigger.ResetItems));
        AddItem(diamondId, initialDiamond, nameof(ETrigger.ResetItems));
    }

    /// <summary>Gives every item of the table an entry.</summary>
    public void RefreshItems()
    {
        if (!VZ_GDEDataManagerEx.GotData())
            return;
        foreach (var item in VZ_GameItemManager.Instance.ItemDic)
            if (!UserObfuItems.ContainsKey(item.Id))
                AddItem(item.Id, 0, nameof(ETrigger.RefreshItems));
    }

    /// <summary>How many of a feature's item its tutorial hands out.</summary>
    public int GetInitItem(int targetType) => VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo(targetType)?.LevelInfo.params_int[0] ?? 0;

    private void Changed(int id, int delta, string? trigger, bool isReduce)
    {
        VZ_UserStatusManager.Instance.TryToSetUpdateTicks();

        var count = GetUserItemNumber(id);
        switch (id)
        {
            case goldId:
                QZ_AnalyticsUtility.CurrencyChange(trigger, ECoinType.Coin, delta, count, isReduce);
                break;
            case diamondId or dollarId:
                // What a level pays is reported once, at its end.
                if (isReduce || trigger != nameof(ETrigger.GameLevel))
                    QZ_AnalyticsUtility.CurrencyChange(trigger, id == diamondId ? ECoinType.Diamond : ECoinType.Dollar, delta, count, isReduce);
                break;
            case staminaId:
                QZ_AnalyticsUtility.EnergyChange(trigger, delta, isReduce);
                break;
            case loveId or magicId or skinCoinId or hammerId or battleItem2 or battleItem3 or preItem1 or preItem2 or preItem3 or crystalId:
            case > fragIdBase and <= fragIdBase + fragKindNum:
                QZ_AnalyticsUtility.ItemChange(trigger, id, delta, count, isReduce);
                break;
            default:
                Host.Current.Log.Warning("Please Check!!!");
                break;
        }
    }
}
