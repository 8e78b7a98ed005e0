using BankName = QZ_WwiseConfig.BankName;

public sealed partial class WwiseAudioManager : MarloFramework.Singleton<WwiseAudioManager>
{
    private static readonly EventType[] matchEvent =
    [
        EventType.ElementMatch, EventType.ElementMatch, EventType.ElementMatch2, EventType.ElementMatch3, EventType.ElementMatch4,
        EventType.ElementMatch5, EventType.ElementMatch6, EventType.ElementMatch7, EventType.ElementMatch8,
    ];

    private static readonly EventType[] matchCounter =
        [EventType.Match3Counter, EventType.Match3Counter, EventType.Match3Counter2, EventType.Match3Counter3];

    // Asked for at every pop, so the names are not built anew each time.
    private static readonly string[] effectNames = Enum.GetNames<EventType>();

    private readonly Dictionary<BankName, BankState> BankStateDic =
        Enum.GetValues<BankName>().Where(bank => bank != BankName.Count).ToDictionary(bank => bank, bank => new BankState(bank));

    private BgmType _playingType = BgmType.None;

    public enum BgmType { Match, Construct, HawaiiTrip, None }
    public enum BgmLevel { High, Common }
    public enum BgmDifficult { Difficult, Normal }

    /// <summary>Plays the effect that has the event's name.</summary>
    public void PostEvent(EventType eventType) => VZ_GameSoundManager.Instance?.PlaySFX(effectNames[(int)eventType]);

    /// <summary>Plays the step of a rising row of sounds; only tile matches and collected pieces have one.</summary>
    public void PostEvent(EventType eventType, int count)
    {
        var ladder = eventType switch
        {
            EventType.Match3Counter => matchCounter,
            EventType.ElementMatch => matchEvent,
            _ => [],
        };
        if (count >= 0 && ladder.Length > 0)
            PostEvent(ladder[Math.Min(count, ladder.Length - 1)]);
    }

    /// <summary>Keeps the books on banks and posts the commands. The music itself changes only by <see cref="VZ_GameSoundManager.PlayBGM"/>.</summary>
    public void PlayBgm(BgmType bgmType, bool isResume)
    {
        if (bgmType == _playingType && !isResume)
            return;
        _playingType = bgmType;
        switch (bgmType)
        {
            case BgmType.Construct:
                EnterConstruct();
                Start(EventType.PlayMainBgm, EventType.ResumeMainBgm);
                TryToUnloadBank(BankName.Match);
                break;
            case BgmType.Match:
                EnterMatch();
                Start(EventType.PlayMatchBgm, EventType.ResumeMatchBgm);
                LeaveConstruct();
                break;
        }

        void Start(EventType play, EventType resume)
        {
            if (!isResume)
                StopBgm();
            PostEvent(isResume ? resume : play);
        }
    }

    public void StopBgm() => PostEvent(EventType.StopBgm);

    public void PauseBgm() => PostEvent(EventType.PauseBgm);

    public void ForceCloseAllMusicAndSound()
    {
        PostEvent(EventType.Mute);
        PauseBgm();
    }

    /// <summary>The puzzle tells how lively it gets; the music stays the same.</summary>
    public void SetBgmLevel(BgmLevel bgmLevel) { }

    public void SetBgmDifficult(BgmDifficult bgmDifficult) { }

    public string? GetEventByType(EventType eventType) => QZ_WwiseConfig.TypeToEventName.GetValueOrDefault(eventType);

    public BankState GetBankState(BankName bank) => BankStateDic[bank];

    /// <summary>A bank whose package is missing stays wanted.</summary>
    public void TryToLoadBank(BankName bankName)
    {
        if (!BankStateDic.TryGetValue(bankName, out var state) || state.HasLoadBank)
            return;
        state.HasLoadBank = !state.IsRemote || state.HasLoadDlc;
        state.WantLoadBank = !state.HasLoadBank;
    }

    public void TryToUnloadBank(BankName bankName)
    {
        if (BankStateDic.TryGetValue(bankName, out var state))
            state.HasLoadBank = state.WantLoadBank = false;
    }

    public bool HasPack(BankName bankName) => BankStateDic.TryGetValue(bankName, out var state) && state.IsRemote;

    public void EnterMatch()
    {
        TryToLoadBank(BankName.Global);
        TryToLoadBank(BankName.Match);
    }

    public void LeaveMatch() => TryToUnloadBank(BankName.Match);

    public void EnterConstruct()
    {
        TryToLoadBank(BankName.Global);
        TryToLoadBank(BankName.Main);
    }

    public void LeaveConstruct()
    {
        TryToUnloadBank(BankName.Main);
        for (var bank = BankName.Lobby; bank <= BankName.Gym; bank++)
            TryToUnloadBank(bank);
    }

    protected override void HandleDestroyed()
    {
        foreach (var bank in BankStateDic.Keys)
            TryToUnloadBank(bank);
    }

    public sealed class BankState(BankName bank)
    {
        public BankName BankName { get; } = bank;
        public string PkgName { get; } = QZ_WwiseConfig.PackageInRemote[bank];

        public bool HasLoadDlc { get; set; }
        public bool HasLoadBank { get; internal set; }
        public bool WantLoadBank { get; internal set; }

        /// <summary>It comes in a package of its own.</summary>
        public bool IsRemote => PkgName != "";
    }
}
