/*
 * Keeps one BankState for each bank and moves it between loaded, wanted and neither. PlayBgm
 * drives this through EnterMatch, EnterConstruct and LeaveConstruct, and the enter methods create
 * the states before they ask for a bank. A bank with its own package counts as loaded only if
 * HasLoadDlc is set; otherwise a request leaves it wanted.
 */
using BankName = QZ_WwiseConfig.BankName;

/// <summary>Keeps track of which sound banks are loaded or wanted. No sound depends on that.</summary>
public sealed partial class WwiseAudioManager
{
    private readonly Dictionary<BankName, BankState> BankStateDic = [];

    /// <summary>Off, packages are never looked for.</summary>
    public static bool IsUseFilePackage => true;

    public void InitBankState()
    {
        // TryAdd leaves existing states alone, so entering a scene again doesn't forget what is
        // loaded.
        foreach (var bank in QZ_WwiseConfig.PackageInRemote.Keys)
            BankStateDic.TryAdd(bank, new BankState(bank));
    }

    /// <summary>
    /// Throws for a bank without a state, unlike the load and unload methods, which ignore it.
    /// </summary>
    public BankState GetBankState(BankName bank) => BankStateDic[bank];

    /// <summary>A bank whose package is missing stays wanted.</summary>
    public void TryToLoadBank(BankName bankName)
    {
        if (!BankStateDic.TryGetValue(bankName, out var state) || state.HasLoadBank)
            return;
        // Exactly one of the two flags ends up set.
        state.HasLoadBank = !state.IsRemote || state.HasLoadDlc;
        state.WantLoadBank = !state.HasLoadBank;
    }

    public void TryToLoadBank(string bankName)
    {
        if (Enum.TryParse<BankName>(bankName, ignoreCase: true, out var bank))
            TryToLoadBank(bank);
    }

    public void TryToUnloadBank(BankName bankName)
    {
        if (BankStateDic.TryGetValue(bankName, out var state))
            state.HasLoadBank = state.WantLoadBank = false;
    }

    public bool HasPack(BankName bankName) => QZ_WwiseConfig.PackageInRemote.GetValueOrDefault(bankName, "") != "";

    public bool HasPack(string bankName) => Enum.TryParse<BankName>(bankName, ignoreCase: true, out var bank) && HasPack(bank);

    public void InitGlobalBank()
    {
        InitBankState();
        TryToLoadBank(BankName.Global);
    }

    public void EnterMatch()
    {
        InitGlobalBank();
        TryToLoadBank(BankName.Match);
    }

    public void LeaveMatch() => TryToUnloadBank(BankName.Match);

    public void EnterConstruct()
    {
        InitGlobalBank();
        TryToLoadBank(BankName.Main);
    }

    public void LeaveConstruct()
    {
        TryToUnloadBank(BankName.Main);
        // Walks the enum by value. The trips, Rocket and SafeBox come after Gym and keep their
        // state.
        for (var bank = BankName.Lobby; bank <= BankName.Gym; bank++)
            TryToUnloadBank(bank);
    }

    public void LoadAllDlc()
    {
        if (!IsUseFilePackage)
            return;
        foreach (var bank in BankStateDic.Keys)
            LoadDlc(bank);
    }

    /// <summary>No package comes any more, so the bank stays wanted.</summary>
    public void LoadDlc(BankName bankName) { }

    /// <summary>Looks for all packages anew, and loads again what was loaded or wanted.</summary>
    public void ReloadAllDlc()
    {
        if (!IsUseFilePackage)
            return;
        var remote = BankStateDic.Values.Where(state => state.IsRemote).ToList();
        remote.ForEach(state => state.HasLoadDlc = false);
        LoadAllDlc();
        foreach (var state in remote.Where(state => state.HasLoadDlc && (state.HasLoadBank || state.WantLoadBank)))
        {
            // TryToLoadBank returns at once for a loaded bank, so the flag must be cleared first.
            state.HasLoadBank = false;
            TryToLoadBank(state.BankName);
        }
    }

    protected override void HandleDestroyed()
    {
        // Only the states change, not the dictionary, so unloading while walking its keys is
        // allowed.
        foreach (var bank in BankStateDic.Keys)
            TryToUnloadBank(bank);
    }

    public sealed class BankState(BankName bank)
    {
        public BankName BankName { get; } = bank;
        /// <summary>
        /// Throws for a bank outside the table, such as Count.
        /// </summary>
        public string PkgName { get; } = QZ_WwiseConfig.PackageInRemote[bank];

        public bool HasLoadDlc { get; set; }
        public bool HasLoadBank { get; internal set; }
        public bool WantLoadBank { get; internal set; }

        /// <summary>It comes in a package of its own.</summary>
        public bool IsRemote => PkgName != "";
    }
}
