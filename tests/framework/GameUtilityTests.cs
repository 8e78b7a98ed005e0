/*
 * Exercises the helpers for pooled effects, weighted draws, event days, files, the scene tree and
 * blurring. The Host is given a clock that moves when a test advances it and a random source with
 * a fixed seed, so results do not hang on the real date or on chance. Helpers are static and work
 * on the current host, which is why each test builds one and disposes of it.
 */
namespace Tests.Framework;

public sealed class GameUtilityTests : IDisposable
{
    private readonly SetClock clock = new(new DateTime(2021, 3, 5));
    private readonly Host host;

    /// <summary>
    /// The host is built here because a field initializer cannot read clock, another instance
    /// field.
    /// </summary>
    public GameUtilityTests() => host = new Host(new HostOptions { DeviceClock = clock, Random = new RandomSource(1) });

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_pooled_effect_returns_by_itself()
    {
        // One spark is preloaded and the limit is one, so SpawnedCount tells whether that single
        // clone is out.
        PoolManager.Init(new PoolTemplate("Effects", [new PoolTemplateItem("Spark", () => new SceneObject("Spark"), 1, 1)]));
        var parent = host.Scenes.Add(new SceneObject("Layer") { Position = new Vector3(3, 0, 0) });
        var calls = 0;
        SceneObject? Play(string name) =>
            VZ_GameUtility.PlayPooledAutoNew(name, parent, new Vector3(1, 2, 0), new Vector3(5), default, () => calls++, 0.5f);

        // While the scene is torn down there is no controller.
        Assert.Null(Play("Spark"));
        // The callback runs even though nothing was played, so a caller that waits for it can go
        // on.
        Assert.Equal(1, calls);

        PuzzleConfigurations.Register(host.Templates);
        // With a main object in the scene Play gets past the missing controller. An unknown name
        // then still gives null and still runs the callback.
        host.Scenes.Add(new SceneObject("Main") { Components = { new MainWithoutLevel() } });
        Assert.Null(Play("Missing"));
        Assert.Equal(2, calls);

        var spark = Play("Spark")!;
        // The parent lies at x = 3, yet the spark is at (1, 2, 0) in the world, so the position
        // passed in is not relative to the parent.
        Assert.Equal((new Vector3(1, 2, 0), Vector3.One, parent), (spark.WorldPosition, spark.Scale, spark.Parent));
        // Fifteen frames make 0.469 seconds, just short of the 0.5 asked for. The two frames after
        // the check make 0.531, by when the clone must be back and the callback run.
        for (var i = 0; i < 15; i++)
            host.Step(1 / 32f);
        Assert.Equal((2, 1), (calls, PoolManager.SpawnedCount));
        host.Step(1 / 32f);
        host.Step(1 / 32f);
        Assert.Equal((3, 0), (calls, PoolManager.SpawnedCount));
    }

    private sealed class MainWithoutLevel : QZ_GameMain
    {
        /// <summary>
        /// Does not call the base, so the main object starts without its usual work and is left not
        /// running.
        /// </summary>
        protected override void HandleStarted() => IsRunning = false;
    }

    [Fact]
    public void Weights_decide_what_is_drawn()
    {
        // Only "b" has weight, so each of the twenty draws must give it, whatever the random
        // source says.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal("b", VZ_GameUtility.RandomFromList(["a", "b", "c"], [0, 5, 0])));
        Assert.Null(VZ_GameUtility.RandomFromList(["a", "b"], [0, 0]));
        Assert.Null(VZ_GameUtility.RandomFromList(["a", "b"], [1]));
        // The single line comes from the lists of unequal length. Weights that are all zero give
        // null without a log entry.
        Assert.Equal("Not same count from contents and probs", Assert.Single(host.Log.Lines).Text);
    }

    [Fact]
    public void The_weekend_event_begins_on_friday()
    {
        // The clock starts on a Friday and moves one day per pass, so the pairs belong to Friday,
        // Saturday, Sunday and Monday.
        var days = new List<(int, int)>();
        for (var i = 0; i < 4; i++)
        {
            days.Add((VZ_GameUtility.GetEventLeftDays(), VZ_GameUtility.WeekEndLeftDays()));
            clock.Advance(TimeSpan.FromDays(1));
        }

        Assert.Equal([(3, 0), (2, 2), (1, 1), (1, 0)], days);
        // Only an hour and a half lies between the two times, but midnight does too, and the
        // result is 2: calendar days count, not hours.
        Assert.Equal(2, VZ_GameUtility.CalculateTheDayAfterTick(new DateTime(2021, 3, 1, 23, 0, 0).Ticks, new DateTime(2021, 3, 2, 0, 30, 0)));
        Assert.Equal(("99999", "123K"), (VZ_GameUtility.TransformToShorterForm(99999), VZ_GameUtility.TransformToShorterForm(123456)));
    }

    [Fact]
    public void Files_stay_in_the_games_folder()
    {
        host.Storage.Write("a", [1]);
        Assert.True(FileHelper.CopyFile("a", "b", false));
        // With false as the last argument an existing target is kept and the copy reports failure.
        Assert.False(FileHelper.CopyFile("a", "b", false));
        Assert.False(FileHelper.CopyFile("missing", "c", true));
        var folder = FileHelper.CreateFolder("deep", "er");
        Assert.True(FileHelper.RenameFile("a", Path.Combine(folder, "a")));
        // "a" has been moved into the folder, so there is no source left and the result is false.
        Assert.False(FileHelper.RenameFile("a", "c"));
        Assert.Equal([1], host.Storage.Read("deep/er/a")!);
        // A path that climbs out of the game's folder throws, unlike a missing source, which
        // returns false.
        Assert.Throws<ArgumentException>(() => FileHelper.CopyFile("b", "../b", true));
    }

    [Fact]
    public void Objects_are_found_and_fitted_in_the_tree()
    {
        var label = new SceneObject("Label");
        var cell = new SceneObject("Cell") { Position = new Vector3(9, 9, 0), Scale = new Vector3(2), Children = { label } };
        var panel = new SceneObject("Panel") { Size = new Vector2(80, 40), Children = { new SceneObject(), cell } };
        var root = host.Scenes.Add(new SceneObject("Root") { Children = { panel } });
        // The path starts below the root. A number in brackets picks a child by its index from
        // zero, so [1] is the cell, behind the unnamed object.
        Assert.Same(label, TransformUtility.FindInHierachy(root, "Panel.[1].Label"));
        Assert.Null(TransformUtility.FindInHierachy(root, "Panel.[2].Label"));
        Assert.Equal("Label/Cell/Panel/Root/", VZ_DebugUtility.FullObjPath(label));

        TransformUtility.FullInGridCell(cell);
        Assert.Equal((new Vector2(80, 40), Vector3.Zero), (cell.Rect.Size, cell.WorldPosition));
        TransformUtility.KillChildren(root);
        // The children are gone at once, without a frame in between, and those further down die
        // with them.
        Assert.Equal(0, root.ChildCount);
        Assert.False(label.IsAlive());
    }

    [Fact]
    public void A_blur_wider_than_the_picture_stays_inside_it()
    {
        var picture = new Picture(2, 1, [new Color(1, 0, 0, 0.5f), new Color(0, 0, 1)]);
        VZ_TextureUtility.GaussianTextrue(picture, 5);
        Assert.Equal(0.5f, picture.Pixels[0].A);
        // Red and blue add up to 1 in both source pixels. The sum must survive the blur, so weight
        // that falls beyond the edge may not be lost, which would darken the picture.
        Assert.All(picture.Pixels, pixel => Assert.Equal(1, pixel.R + pixel.B, 0.001f));
    }
}
