using System.Collections;
using TamselFramework;

/// <summary>
/// Plays the music and all effects, by name. It obeys the player's two switches at every request. A name without a sound
/// is silent.
/// </summary>
public sealed class VZ_GameSoundManager : Component
{
    private const float RepeatGuard = 0.1f;
    private const float SwitchOutTime = 1, SwitchInTime = 0.1f;

    private static readonly PerHost<VZ_GameSoundManager?> instance = new();

    private readonly Dictionary<string, double> lastPlayed = [];

    // What the player should hear, also while music is off or the old clip still dies away.
    private AudioClip? wantedBGM;
    private bool switchIsDue;

    public List<SFXSources> SFXSourceList { get; } = new(215);

    // Names of effects that several views share; an empty one is silent.
    public string defaultButtonSoundName = "", defaultButtonInvalidSoundName = "", defaultButtonCloseSoundName = "";
    public string earnGoldSoundName = "", earnDiamondSoundName = "", buyDiamondSoundName = "", buySoundName = "";
    public string earnLifeSoundName = "", fillLifeSoundName = "", getStuffSoundName = "", openSoundName = "", unlockSoundName = "";
    public string lottoryBGMName = "", lottoryPackageSmallName = "", lottoryPackageLargeName = "";
    public string themeGainName = "", christmasWinName = "", boxOpenName = "", boxShowName = "", elflyName = "", lightupName = "";

    public AudioClip? puzzleBGM { get; set; }

    public AudioSource? BGMSource { get; set; }
    public AudioSource? FXSource { get; set; }
    public AudioSource? LoopedFXSource { get; set; }

    /// <summary>The music fade under way.</summary>
    public Routine? MusicRoutine { get; private set; }

#nullable disable
    /// <summary>The one created last. <see cref="StartupObjects"/> makes it.</summary>
    public static VZ_GameSoundManager Instance => instance.Value.IsAlive() ? instance.Value : null;
#nullable restore

    private static bool MusicIsOn => VZ_UserStatusManager.Instance.GetMusicToggle();
    private static bool SoundIsOn => VZ_UserStatusManager.Instance.GetSoundToggle();

    /// <summary>Fades the old music out and starts this clip, also when it is the one that plays.</summary>
    public void PlayBGM(AudioClip? clip)
    {
        if (clip == null || BGMSource == null)
            return;
        wantedBGM = clip;
        switchIsDue = true;
        if (!MusicIsOn)
            return;
        if (BGMSource.IsPlaying)
            BGMFadeTo(SwitchOutTime, 0, () => BGMFadeTo(SwitchInTime, 1));
        else
            BGMFadeTo(SwitchInTime, 1);
    }

    public void StopBGM() => BGMSource?.Stop();

    public void PauseBGM()
    {
        if (BGMSource is { IsPlaying: true })
            BGMSource.Pause();
    }

    public void ResumeBGM()
    {
        if (MusicIsOn && BGMSource is { IsPlaying: false })
            BGMSource.Resume();
    }

    /// <summary>Replaces a fade under way, whose callback then never runs.</summary>
    public void BGMFadeTo(float duration, float volTo, Callback? cb = null)
    {
        if (BGMSource == null)
            return;
        StopRoutine(MusicRoutine);
        MusicRoutine = null;
        var routine = StartRoutine(FadeBGM(BGMSource, duration, MusicIsOn ? volTo : 0, cb));
        // One that ended inside the call may have started its successor, which is the running one now.
        if (!routine.IsDone)
            MusicRoutine = routine;
    }

    /// <summary>Plays an effect, unless its sound was played less than 0.1 s ago.</summary>
    public void PlaySFX(string? sfxName)
    {
        if (SoundIsOn && FindSFXSources(sfxName) is { } effect)
            Play(effect.engineClip, RepeatGuard, true, effect.sourceVolume);
    }

    /// <summary>The same with another shortest time between two plays.</summary>
    public void PlaySFX(string? sfxName, float cd)
    {
        if (!SoundIsOn || string.IsNullOrEmpty(sfxName))
            return;
        if (FindSFXSources(sfxName) is { } effect)
            Play(effect.engineClip, cd, true, effect.sourceVolume);
        else
            GameDebug.Log("[PlaySFX]Can't find SFX source: " + sfxName);
    }

    /// <summary>Stops the looped effect, if it is this one. One-shots run to their end.</summary>
    public void StopSFX(string? sfxName)
    {
        if (string.IsNullOrEmpty(sfxName))
            return;
        if (FindSFXSources(sfxName) is { } effect)
            Stop(effect.engineClip);
        else
            GameDebug.Log("[StopSFX]Can't find SFX source: " + sfxName);
    }

    /// <summary>The effect of exactly that name, or none.</summary>
    public SFXSources? FindSFXSources(string? sfxNameStr)
    {
        if (string.IsNullOrEmpty(sfxNameStr))
            return null;
        for (var i = 0; i < SFXSourceList.Count; i++)
            if (SFXSourceList[i].nameStr == sfxNameStr)
                return SFXSourceList[i];
        return null;
    }

    public void Play(AudioClip? clip, float cd, bool singleMode, float sourceVolume = 1)
    {
        if (!SoundIsOn || clip == null)
            return;
        if (!singleMode)
        {
            if (LoopedFXSource == null)
                return;
            (LoopedFXSource.Loop, LoopedFXSource.Clip) = (true, clip);
            LoopedFXSource.Play();
            return;
        }
        var now = Host.Current.Clock.Exact;
        if (cd != 0 && lastPlayed.TryGetValue(clip.Name, out var before) && now - before <= cd)
            return;
        lastPlayed[clip.Name] = now;
        if (FXSource == null)
            return;
        FXSource.Volume = sourceVolume;
        FXSource.PlayOneShot(clip);
    }

    /// <summary>Stops the looped source if it plays that clip; without a clip, whatever it plays.</summary>
    public void Stop(AudioClip? clip)
    {
        if (LoopedFXSource != null && (clip == null || LoopedFXSource.Clip == null || LoopedFXSource.Clip.Name == clip.Name))
            LoopedFXSource.Stop();
    }

    protected override void HandleCreated()
    {
        instance.Value = this;
        Host.Current.Scenes.Keep(Object);
        foreach (var clip in Host.Current.Assets.Clips)
            SFXSourceList.Add(new SFXSources(clip.Name, clip));
        MarloEventManager.Instance.AddListener<MusicVolumeEvent>(OnMusicVolume);
        MarloEventManager.Instance.AddListener<ResumeBGMEvent>(OnResumeBGM);
    }

    protected override void HandleDestroyed()
    {
        MarloEventManager.Instance.RemoveListener<MusicVolumeEvent>(OnMusicVolume);
        MarloEventManager.Instance.RemoveListener<ResumeBGMEvent>(OnResumeBGM);
    }

    private void OnMusicVolume(MusicVolumeEvent e) => BGMFadeTo(e.Duration, e.Volume);

    private void OnResumeBGM(ResumeBGMEvent e) => ResumeBGM();

    /// <summary>On its way down to silence the old clip dies away; any other fade starts the wanted clip first.</summary>
    private IEnumerator FadeBGM(AudioSource source, float duration, float target, Callback? cb)
    {
        if (target > 0 && (switchIsDue || !source.IsPlaying))
        {
            if (switchIsDue)
                source.Volume = 0;
            switchIsDue = false;
            source.Clip = wantedBGM;
            source.Play();
        }

        var speed = duration > 0 ? (target - source.Volume) / duration : 0;
        while (speed != 0)
        {
            var next = source.Volume + speed * Time.Delta;
            if (speed > 0 ? next >= target : next <= target)
                break;
            source.Volume = next;
            yield return null;
        }

        source.Volume = target;
        if (target == 0)
            source.Stop();
        MusicRoutine = null;
        cb?.Invoke();
    }
}
