/*
 * Checks when effects and music sound, against a host whose clock moves only when a test steps it.
 * Effects are judged by the clip names that the recording output collects, music by the clip and
 * volume of the one music source. Each test gets a fresh host, started in the constructor after
 * the clips are in place, and the host is disposed afterwards. The times in a test add up from
 * call to call, so changing one wait shifts all later checks in it.
 */
using Engine;
using TamselFramework;
using EventType = WwiseAudioManager.EventType;

namespace Tests.App;

public sealed class SoundTests : IDisposable
{
    private readonly Speaker speaker = new();
    private readonly ShippedFiles shipped = new() { Sounds = { new("a", 60), new("b", 60), new("Pop", 0.2f) } };
    private readonly Host host;

    public SoundTests()
    {
        // Gives each event type a clip of its own name, so that a posted event can be seen in the
        // recorded names.
        shipped.Sounds.AddRange(Enum.GetNames<EventType>().Select(name => new AudioClip(name, 1)));
        host = new Host(new HostOptions { Assets = shipped, Audio = speaker });
        StartupObjects.Create();
    }

    public void Dispose() => host.Dispose();

    private static VZ_GameSoundManager Sound => VZ_GameSoundManager.Instance;
    private static AudioSource Music => Sound.BGMSource!;
    /// <summary>
    /// Null stands for silence, even if the source still holds a clip.
    /// </summary>
    private static string? Playing => Music.IsPlaying ? Music.Clip!.Name : null;

    private void Run(float seconds)
    {
        // Steps are a hundredth of a second; rounding the count keeps float error from adding or
        // dropping one, so 0.15 gives 15 steps.
        for (var i = 0; i < MathF.Round(seconds * 100); i++)
            host.Step(1 / 100f);
    }

    private void Play(string name) => Sound.PlayBGM(shipped.Clip(name));

    private static void Fade(float volume, float seconds = 0.5f) => MarloEventManager.Instance.Raise(new MusicVolumeEvent(volume, seconds));

    [Fact]
    public void The_same_effect_sounds_again_after_a_tenth_of_a_second()
    {
        Sound.PlaySFX("Pop");
        // Only 0.05 seconds after the first, the second call is dropped. The next one comes 0.2
        // seconds after the first and sounds.
        Run(0.05f);
        Sound.PlaySFX("Pop");
        Assert.Equal(["Pop"], speaker.Played);
        Run(0.15f);
        Sound.PlaySFX("Pop");
        Sound.PlaySFX("pop");
        Sound.PlaySFX("");
        // With sound off, the last call stays silent although enough time has passed, so the count
        // stays at two.
        VZ_UserStatusManager.Instance.SetSoundToggle(0);
        Run(0.2f);
        Sound.PlaySFX("Pop");
        Assert.Equal(["Pop", "Pop"], speaker.Played);
    }

    [Fact]
    public void New_music_waits_until_the_old_has_faded()
    {
        Play("a");
        Run(0.2f);
        Assert.Equal(("a", 1), (Playing, Music.Volume));
        Play("b");
        // The old clip still plays 0.9 seconds after the request, and at 1.2 seconds the new one
        // is already at full volume.
        Run(0.9f);
        Assert.Equal("a", Playing);
        Run(0.3f);
        Assert.Equal(("b", 1), (Playing, Music.Volume));
        Fade(0, 0);
        Assert.Null(Playing);
    }

    [Fact]
    public void A_video_in_the_middle_of_a_switch_does_not_lose_the_new_music()
    {
        Play("a");
        Run(0.2f);
        Play("b");
        Run(0.3f);
        // Fading to zero 0.3 seconds into the switch leaves "a" playing at 0.6 seconds and silence
        // at 1.0. The waiting "b" is kept, and the fade back to 1 starts it.
        Fade(0);
        Run(0.3f);
        Assert.Equal("a", Playing);
        Run(0.4f);
        Assert.Null(Playing);
        Fade(1);
        Run(0.6f);
        Assert.Equal(("b", 1), (Playing, Music.Volume));
    }

    [Fact]
    public void Other_fades_bring_the_new_music_at_once()
    {
        Play("a");
        Run(0.2f);
        Play("b");
        Run(0.3f);
        // A fade to a volume above zero ends the switch without a single step: "b" is there at
        // once and then settles at 0.5.
        Fade(0.5f);
        Assert.Equal("b", Playing);
        Run(0.6f);
        Assert.Equal(0.5f, Music.Volume);
    }

    [Fact]
    public void Music_asked_for_while_it_is_off_plays_when_it_is_on()
    {
        Play("a");
        Run(0.2f);
        VZ_UserStatusManager.Instance.SetMusicToggle(0);
        Fade(0);
        Run(0.6f);
        // The request is remembered while music is off, since "b" is not asked for again after the
        // toggle returns.
        Play("b");
        Run(1);
        Assert.Null(Playing);
        VZ_UserStatusManager.Instance.SetMusicToggle(1);
        Fade(1);
        Run(0.6f);
        Assert.Equal("b", Playing);
    }

    /// <summary>
    /// Counts 0 and 1 give the plain name, 2 adds its number, and 7 stops at the top rung, 3. A
    /// negative count, or an event without a ladder such as Wind with 3, plays nothing.
    /// </summary>
    [Theory]
    [InlineData(EventType.Match3Counter, 0, "Match3Counter")]
    [InlineData(EventType.Match3Counter, 1, "Match3Counter")]
    [InlineData(EventType.Match3Counter, 2, "Match3Counter2")]
    [InlineData(EventType.Match3Counter, 7, "Match3Counter3")]
    [InlineData(EventType.Match3Counter, -1, null)]
    [InlineData(EventType.ElementMatch, 8, "ElementMatch8")]
    [InlineData(EventType.Wind, 3, null)]
    public void A_count_climbs_a_ladder_of_sounds(EventType type, int count, string? expected)
    {
        WwiseAudioManager.Instance.PostEvent(type, count);
        // Throws if more than one clip was played, so this also checks that a post gives a single
        // sound.
        Assert.Equal(expected, speaker.Played.SingleOrDefault());
    }

    [Fact]
    public void The_puzzle_asks_for_its_music_once_and_again_after_a_break()
    {
        var audio = WwiseAudioManager.Instance;
        audio.PlayBgm(WwiseAudioManager.BgmType.Match, isResume: false);
        audio.PlayBgm(WwiseAudioManager.BgmType.Match, isResume: false);
        // Two equal requests leave one stop and one start, so the second request posted nothing.
        Assert.Equal(["StopBgm", "PlayMatchBgm"], speaker.Played);
        Assert.True(audio.GetBankState(QZ_WwiseConfig.BankName.Global).HasLoadBank);
        Assert.True(audio.GetBankState(QZ_WwiseConfig.BankName.Match) is { HasLoadBank: false, WantLoadBank: true });
        audio.PlayBgm(WwiseAudioManager.BgmType.Match, isResume: true);
        Assert.Equal("ResumeMatchBgm", speaker.Played[^1]);
    }

    private sealed class Speaker : AudioOutput
    {
        public List<string> Played { get; } = [];

        /// <summary>
        /// Keeps names in playing order, which the tests compare as whole lists.
        /// </summary>
        public override void PlayOneShot(AudioSource source, AudioClip clip) => Played.Add(clip.Name);
    }
}
