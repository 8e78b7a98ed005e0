/*
 * Feeds short made-up sounds to the mixer and reads the mixed stream back as whole numbers, so
 * that looping, pausing, overlap and volume can be compared frame by frame. Each call of Next
 * carries on where the last one stopped, so the order of calls within a test matters. The last
 * test decodes a packed clip instead.
 */
using Engine;
using Engine.Desktop;

namespace Tests.Engine;

public sealed class MixerTests : IDisposable
{
    private readonly Host host = new();
    private readonly Mixer mixer = new();
    private readonly AudioSource source = new();

    public MixerTests() => host.Scenes.Add(new SceneObject { Components = { source } });

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Levels are hundredths of full volume, written to both channels: 10 becomes the sample 3276
    /// of 32767, which Next rounds back to 10.
    /// </summary>
    private static Task<short[]> Sound(params int[] levels) =>
        Task.FromResult(levels.SelectMany(level => new[] { (short)(level * 327.67f), (short)(level * 327.67f) }).ToArray());

    /// <summary>The next frames of the stream, in hundredths.</summary>
    private int[] Next(int frames)
    {
        var mixed = new float[frames * Mixer.Channels];
        mixer.Mix(mixed);
        return [.. mixed.Where((_, i) => i % Mixer.Channels == 0).Select(value => (int)MathF.Round(value * 100))];
    }

    [Fact]
    public void A_loop_has_no_gap_and_waits_while_paused()
    {
        (source.Loop, source.Clip) = (true, new AudioClip("loop", 1));
        source.Play();
        mixer.Start(source, Sound(10, 20, 30), main: true);
        Assert.Equal([10, 20, 30, 10, 20], Next(5));
        source.Pause();
        Assert.Equal([0, 0], Next(2));
        source.Resume();
        Assert.Equal([30, 10], Next(2));
    }

    [Fact]
    public void One_shots_overlap_and_follow_the_volume()
    {
        mixer.Start(source, Sound([.. Enumerable.Repeat(20, 1000)]), main: false);
        mixer.Start(source, Sound(30, 30), main: false);
        Assert.Equal([50, 50, 20], Next(3));
        source.Volume = 0;
        // 903 of the 1000 frames are used up here, so the sound is still running. Looking at the
        // last frame alone leaves room for a gradual fall of the volume.
        Assert.Equal(0, Next(900)[^1]);
        mixer.Stop(source);
        // Turned up again, the 97 frames left would be heard if Stop had not dropped the sound.
        source.Volume = 1;
        Assert.Equal([0], Next(1));
    }

    [Fact]
    public void The_packed_sounds_can_be_decoded()
    {
        var assets = ContentSource.BesideProgram();
        var clip = assets.Clip("Button_Effective")!;
        Assert.Equal(clip.Length, DesktopAudio.Decode(assets, clip.Path).Length / (float)(Mixer.Rate * Mixer.Channels), 0.01);
    }
}
