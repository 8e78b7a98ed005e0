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

    /// <summary>Notes which banks are loaded and posts the commands. The music itself changes only by <see cref="VZ_GameSoundManager.PlayBGM"/>.</summary>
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

    public string? GetEventByType(EventType eventType) => QZ_WwiseConfig.TypeToEventName.GetValueOrDefault(eventType);

    // These calls change neither the music nor the sounds.

    public void ToggleMusicAndSound() { }

    public void TryToTurnOnAllMusicAndSound() { }

    /// <summary>The puzzle tells how lively it gets.</summary>
    public void SetBgmLevel(BgmLevel bgmLevel) { }

    public void SetBgmDifficult(BgmDifficult bgmDifficult) { }

    public void SendAudioEvent(string eventName) { }

    public void SendAudioEvent(string eventName, SceneObject obj) { }

    public void SendAudioEvent(string eventName, Vector3 position) { }

    public void SendAudioEvent(string eventName, string switchGroup, string switchState, SceneObject obj) { }

    public void SendAudioEvent(string eventName, string switchGroup, string switchState, Vector3 position) { }
}
