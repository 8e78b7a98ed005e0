public sealed partial class VZ_UILevelPassView
{
    /// <summary>
    /// The last star lands at 0.58 and settles 0.2 later, at 0.78, so the clip outlasts it. A later
    /// star time may need a longer clip.
    /// </summary>
    private const float Length = 0.9f;

    /// <summary>When each star lands and sounds.</summary>
    private static readonly float[] starTimes = [0.26f, 0.42f, 0.58f];

    private static readonly Vector2 middle = new(0, 160);

    public static SceneObject Template()
    {
        VZ_UILevelPassView? view = null;
        // The animator needs its event handler before the view exists, and the view needs the
        // animator. This object breaks the circle: it is bound first and gets its Parent once the
        // view is built.
        VZ_UILevelPassAnim forward = new();

        var icon = new SceneObject("RewardIcon").Sized(186, 186).With(new Image { TakesPointer = false });
        SceneObject plus = Number("+"), count = Number("");
        var sum = Kit.Group("Sum", plus, count).Sized(430, 130).With(new RowLayout());
        // The clip scales only the inner "Reward" group, so the pill itself keeps covering the
        // tick while icon and sum pop up. The view later switches off the whole pill.
        var reward = Kit.Board("pill", 620, 144, 1.7f).Holding(Kit.Group("Reward", icon.At(-230, 4), sum.At(72, -2)));
        // The tick lies hidden behind the pill until the prize flies off.
        var tick = Kit.Decor("check", 1.9f).Pulses(0.1f, 0.8f);
        var board = Kit.Group("Prize", Kit.Board("panel", 840, 326), Title().At(0, 128), tick.At(0, -30), reward.At(0, -30));

        var stars = new VZ_UIStarSound { star1ClipName = "GetStar_1", star2ClipName = "GetStar_2", star3ClipName = "GetStar_3" };
        (float X, float Y, float Scale, float Angle)[] places = [(-290, 322, 0.77f, 14), (0, 388, 1, 0), (290, 322, 0.77f, -14)];
        var sky = new SceneObject("Stars") { Components = { stars } };
        foreach (var (x, y, scale, angle) in places)
        {
            var star = Star("star-full", x, y, scale, angle);
            // The name is built before the star joins the list, so the first is 0 + 1, "Star1".
            // The clip finds stars and bursts by these names.
            star.Name = $"Star{stars.StarList.Count + 1}";
            var burst = Celebration.Sparkles(14, scale * 180).At(x, y);
            burst.Name = $"Burst{stars.StarList.Count + 1}";
            // Two switches act on a burst: SetStarCount turns this wrapper on or off by the stars
            // won, and the clip shows the burst inside it when the star lands. A star that was not
            // won thus gives no burst, though the clip plays for all three.
            var effect = new SceneObject("Effect") { Children = { burst } };
            sky.Children.Add([Star("star-empty", x, y, scale, angle), star, effect]);
            // SetStarCount uses one index for both lists, so star and effect are added in pairs.
            // The empty star stays out of them and remains visible where none was won.
            stars.StarList.Add(star);
            stars.FXStarList.Add(effect);
        }
        stars.StarFX = Celebration.Confetti();

        var fox = Kit.Group("Fox", Kit.Picture("host-fox-happy", 1.18f).Swings(2.5f, 1.2f).Bobs(6, 0.6f)).At(0, -30);
        // Ends behind the board, from where the fox comes up.
        var window = new SceneObject("Window") { Size = new(900, 720), Position = new(0, -60, 0), Components = { new ClipArea() }, Children = { fox } };
        var go = Kit.Label(new TextId("UI_Common_TapToSkip"), TextSize.Large, 800).Named("Go").At(0, -740);
        // The trigger names are those that Show sets. "wait" keeps the group transparent, and both
        // prize states come from the same keys. The event names must match those that Prize puts
        // into its clip.
        var animation = new Animator
        {
            States = { new Clip("wait", 1).Fade("Group", (0, 0)), Prize("gold"), Prize("dollar") },
            Transitions = { new Transition(null, "gold") { When = "gold" }, new Transition(null, "dollar") { When = "dollar" } },
            Events =
            {
                ["Star1"] = stars.Star1Finished, ["Star2"] = stars.Star2Finished, ["Star3"] = stars.Star3Finished,
                ["OnAnimOver"] = forward.OnAnimOver,
            },
        };
        var group = new SceneObject("Group")
        {
            // Low enough for the logo to stay clear of the counters.
            Position = new(0, -50, 0),
            Components = { new CanvasGroup() },
            Children =
            {
                Celebration.Rays(middle), stars.StarFX, WhirlingCoins().At(0, -60), Kit.Picture("logo", 0.8f).At(0, 744), sky, window, board.At(0, -479), go,
            },
        };
        var content = new SceneObject("Content") { Stretch = 0 };
        // The counters hang beside the animated group, not in it, so its fade and offset leave
        // them alone. The icon name is also what Find looks for below, to give the flying icons
        // their goal.
        var coins = ItemCounter.Template("icon-coin", Coins, waitsForPrize: true).At(-354, 904);
        var cash = ItemCounter.Template("icon-cash", Cash, waitsForPrize: true).At(354, 904);
        coins.Scale = cash.Scale = new Vector3(0.78f);

        view = new VZ_UILevelPassView
        {
            Anim = animation, rewardImage = icon.Image, rewardCount = count.Text, Stars = stars,
            Content = content, RewardIcon = icon, RewardObj = reward,
            CoinAnchor = coins.Find("icon-coin")!, DollarAnchor = cash.Find("icon-cash")!,
        };
        forward.Parent = view;
        // It stays inactive until Show. The button covers the whole view, but OnOpenNext ignores
        // taps until the clip has raised "OnAnimOver".
        return new SceneObject
        {
            Active = false,
            Stretch = 0,
            Components = { view, new Button { Click = () => view.OnOpenNext() } },
            Children =
            {
                Kit.Backdrop().Tinted(Kit.Ink.WithAlpha(0.65f)).Plays(new Clip("in", 0.2f).Fade("", (0, 0), (0.2f, 1))),
                new SceneObject("Animation") { Stretch = 0, Components = { animation, forward }, Children = { group } },
                coins, cash, content,
            },
        };
    }

    /// <summary>The prize comes up, the stars light one by one, and at last the hint to tap.</summary>
    private static Clip Prize(string name)
    {
        // Each key is a time and a value; most moves overshoot before they settle, as the prize
        // does with 24 at 0.22 and 0 at 0.34. "Go" is fully visible at 0.88, just before the event
        // at 0.9 from which taps count.
        var clip = new Clip(name, Length)
            .Fade("Group", (0, 0), (0.15f, 1))
            .Y("Prize", (0, -420), (0.22f, 24), (0.34f, 0))
            .Y("Fox", (0, -520), (0.14f, -520), (0.4f, 26), (0.54f, 0))
            .Scale("logo", (0, 0.6f), (0.22f, 1.08f), (0.36f, 1))
            .Scale("Reward", (0, 0), (0.2f, 0), (0.42f, 1.15f), (0.58f, 1))
            .Show("check", (0, false), (0.3f, true))
            .Scale("Coins", (0, 0), (0.25f, 0), (0.7f, 1.05f), (Length, 1))
            .Fade("Go", (0, 0), (Length - 0.08f, 0), (Length - 0.02f, 1))
            .At(Length, "OnAnimOver");
        // The star that lands at 0.26 grows from 0.16, peaks at 0.30 and rests at 0.46, while its
        // burst and sound come at 0.26. A landing time must stay above 0.1, or the second key
        // would not follow the first.
        foreach (var (i, lands) in starTimes.Index())
            clip.Scale($"Star{i + 1}", (0, 0), (lands - 0.1f, 0), (lands + 0.04f, 1.3f), (lands + 0.2f, 1))
                .Show($"Burst{i + 1}", (0, false), (lands, true))
                .At(lands, $"Star{i + 1}");
        return clip;
    }

    private static SceneObject Number(string text) => Kit.Label(text, 96).Tinted(Kit.Pale).With(new FitContent { Height = false });

    /// <summary>Coins that circle the fox, and flip as they go.</summary>
    private static SceneObject WhirlingCoins()
    {
        const int count = 10, keys = 16;
        const float round = 5;
        var coins = Kit.Group("Coins");
        for (var i = 0; i < count; i++)
        {
            // Angles are in half turns, so coin 5 of 10 has phase 1 and starts opposite coin 0.
            // Way lowers the angle by 2, one full turn, over 17 keys; the last equals the first
            // and the loop closes without a jump. Coin 0 starts at (400, 0) and is at (0, -248)
            // after 1.25.
            var (phase, reach, flip) = (2f * i / count, 400 + i % 3 * 36, 0.9f + i % 4 * 0.15f);
            (float, float)[] Way(Func<float, float> at) => [.. Enumerable.Range(0, keys + 1).Select(key => (round * key / keys, at(phase - 2f * key / keys)))];
            // The sizes run through 0.55, 0.73, 0.91, 0.64 and 0.82 and then repeat, so coins
            // opposite each other are equally large.
            coins.Children.Add(Kit.Decor("icon-coin", 0.55f + i * 2 % 5 * 0.09f).Swings(20, 2 * flip)
                .Plays(new Clip("flip", flip, loop: true).ScaleX("", (0, 1), (0.3f * flip, 1), (0.6f * flip, 0.25f), (flip, 1)))
                .Plays(new Clip("circle", round, loop: true)
                    .X("", Way(turn => reach * float.CosPi(turn))).Y("", Way(turn => 0.62f * reach * float.SinPi(turn)))));
        }
        return coins;
    }

    private static SceneObject Star(string art, float x, float y, float scale, float angle)
    {
        var star = Kit.Picture(art, scale).At(x, y);
        star.Angle = angle;
        return star;
    }

    private static SceneObject Title()
    {
        var ribbon = Kit.Board("ribbon", 840, 162);
        ribbon.Children.Add(Kit.Label(new TextId("UI_Title_WellDone"), 66, 560).At(0, 19));
        return ribbon;
    }
}
