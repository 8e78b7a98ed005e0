/*
 * Measures the packed sounds against the recipes and the palette they were authored with, and
 * mixes a crowded turn to see how loud it gets. Both tests decode the clips with the desktop
 * player's own decoder. The first splits them into two channels and judges each clip alone; the
 * second plays them through one Mixer, step by step.
 */
using Content.Sounds;
using Engine.Desktop;

namespace Tests.Packing;

/// <summary>Listens to every packed sound the way the game plays it.</summary>
public sealed class SoundFileTests
{
    private static readonly ContentSource content = ContentSource.BesideProgram();
    private static readonly string recipes = Path.Combine(Repository.Root, "content", "sounds");
    /// <summary>
    /// Needs the folder above: static fields are set in the order in which they are written.
    /// </summary>
    private static readonly Palette palette = Palette.Parse(File.ReadAllText(Path.Combine(recipes, "palette.json")));

    [Fact]
    public void Every_sound_is_as_loud_as_its_group_and_neither_clips_nor_clicks()
    {
        Raylib_cs.Raylib.SetTraceLogLevel(Raylib_cs.TraceLogLevel.Warning);
        Assert.NotEmpty(content.Clips);
        // Decoding and measuring run in parallel, but the list is finished before the first check,
        // and Assert.All then gathers the failures of all clips.
        Assert.All(content.Clips.AsParallel().Select(clip => (clip, Heard(clip))).ToList(), played =>
        {
            var (clip, sound) = played;
            var recipe = Recipe.Parse(File.ReadAllText(Path.Combine(recipes, "recipes", clip.Name + ".json")));
            var loops = recipe.Song is { Loop: true };

            Assert.Equal(clip.Length, sound.Seconds, 0.001);
            // A loop is measured over its whole length, other sounds over the span Sound.Ear. The
            // result may differ by 0.5 from the group's loudness plus the recipe's trim.
            Assert.Equal(palette.LoudnessOf(recipe.Group) + recipe.Trim, sound.Loudness(loops ? sound.Seconds : Sound.Ear), 0.5);
            // 4 dB below full scale is 10^(-4/20), about 0.63.
            Assert.True(sound.Left.Max(Math.Abs) < 0.63f, "nearer than 4 dB to the limit");
            // A loop goes on from its last sample to its first; everything else starts and ends in silence.
            Assert.True(
                loops ? Math.Abs(sound.Left[0] - sound.Left[^1]) < 0.02f : Math.Abs(sound.Left[0]) < 0.01f && Math.Abs(sound.Left[^1]) < 0.01f, "clicks");
        });
    }

    [Fact]
    public void The_busiest_turn_over_the_music_stays_below_full_scale()
    {
        using var host = new Host();
        AudioSource music = new(), effects = new();
        host.Scenes.Add(new SceneObject { Components = { music, effects } });
        var mixer = new Mixer();
        void Play(string name, AudioSource? source = null) =>
            mixer.Start(source ?? effects, Task.FromResult(DesktopAudio.Decode(content, content.Clip(name)!.Path)), main: source != null);

        // Two bombs meet, hit rockets, boxes and ice, and everything flies to the targets. No sound starts twice within 0.1 s.
        Play("music-puzzle", music);
        var loudest = 0f;
        // One step mixes a tenth of a second, so the 40 steps last 4 seconds and step 14 falls at
        // 1.4 seconds.
        var tenth = new float[Mixer.Rate / 10 * Mixer.Channels];
        for (var step = 0; step < 40; step++)
        {
            // The arm for 16 must stand before the range from 15 to 23, which would otherwise take
            // it.
            string[] names = step switch
            {
                0 => ["ElementTap", "ItemNodeMerge", "ItemAA"],
                14 => ["RowCube_Clear", "Cube_Clear", "WoodenBox", "PopIce"],
                16 => ["RocketExplosion", "Cube_Clear", "Stone_Clear"],
                > 14 and < 24 => ["Cube_Clear", "CollectItem"],
                24 => ["ElementFall", "Match3Counter3"],
                _ => [],
            };
            foreach (var name in names)
                Play(name);
            mixer.Mix(tenth);
            loudest = Math.Max(loudest, tenth.Max(Math.Abs));
        }
        // The lower bound makes sure that something was heard at all; silence would pass the upper
        // one.
        Assert.InRange(loudest, 0.3f, 0.99f);
    }

    private static Sound Heard(AudioClip clip)
    {
        var samples = DesktopAudio.Decode(content, clip.Path);
        // Left and right samples alternate, left first. Dividing by 32768 brings 16-bit values to
        // -1 up to just below 1, so 16384 becomes 0.5.
        float[] Channel(int first) => [.. samples.Where((_, i) => i % 2 == first).Select(sample => sample / 32768f)];
        return new Sound(Channel(0), Channel(1));
    }
}
