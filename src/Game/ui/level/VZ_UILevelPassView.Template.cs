public sealed partial class VZ_UILevelPassView
{
    /// <summary>
    /// Seconds that a prize clip runs. The hint's fade and OnAnimOver are tied to its end, but the
    /// star times in Prize are fixed: the third star settles at 1.65, so a shorter clip than that
    /// would cut it off.
    /// </summary>
    private const float Length = 2;

    private static readonly Vector2 middle = new(0, 160);

    public static SceneObject Template()
    {
        VZ_UILevelPassView? view = null;
        // Made before the view because the animator's events need its OnAnimOver. Its Parent can
        // only be filled in once the view exists, near the end.
        VZ_UILevelPassAnim forward = new();

        SceneObject icon = new("RewardIcon") { Size = new(186, 186), Components = { new Image { TakesPointer = false } } }, count = Kit.Label("", 96, 360);
        count.Text.Color = Kit.Pale;
        var reward = new SceneObject("Reward") { Children = { icon.At(-230, 4), count.At(60, -2) } };
        var board = new SceneObject("Prize")
        {
            Children =
            {
                Kit.Board("panel", 840, 326), Title().At(0, 128),
                Kit.Board("pill", 620, 144, 1.7f).At(0, -16), reward.At(0, -16),
            },
        };

        var stars = new VZ_UIStarSound { star1ClipName = "GetStar_1", star2ClipName = "GetStar_2", star3ClipName = "GetStar_3" };
        (float X, float Y, float Scale, float Angle)[] places = [(-290, 322, 0.77f, 14), (0, 388, 1, 0), (290, 322, 0.77f, -14)];
        var sky = new SceneObject("Stars") { Components = { stars } };
        // The order of the places numbers the stars: left is 1, the raised middle one 2, right 3.
        // The clips light them in that order.
        foreach (var (x, y, scale, angle) in places)
        {
            var star = Star("star-full", x, y, scale, angle);
            // Counts the stars already listed, so the first is "Star1". Prize finds stars and
            // bursts by these names, so the star may join StarList only after its burst has been
            // named too.
            star.Name = $"Star{stars.StarList.Count + 1}";
            var burst = Celebration.Sparkles(14, scale * 180).At(x, y);
            burst.Name = $"Burst{stars.StarList.Count + 1}";
            // The clip shows the burst by its name, while FXStarList gets the wrapper around it.
            var effect = new SceneObject("Effect") { Children = { burst } };
            // The empty star comes first and the full one lies on it at the same place and angle,
            // so the full one hides it when it has grown.
            sky.Children.Add([Star("star-empty", x, y, scale, angle), star, effect]);
            stars.StarList.Add(star);
            stars.FXStarList.Add(effect);
        }
        stars.StarFX = Celebration.Confetti();

        var fox = Kit.Picture("host-fox-happy", 1.18f).At(0, -24);
        // The name is what the clip moves; the window clips the fox while it is still below.
        fox.Name = "Fox";
        // Ends behind the board, from where the fox comes up.
        var window = new SceneObject("Window") { Size = new(900, 720), Position = new(0, -60, 0), Components = { new ClipArea() }, Children = { fox } };
        var go = Kit.Label(new TextId("UI_Common_TapToGoOn"), 60, 800).At(0, -730);
        go.Name = "Go";
        // "wait" keeps the group invisible until "gold" or "dollar" is triggered. Both prize clips
        // are the same but for their names. The keys of Events must match the names that Prize
        // puts on its timeline, or the star sounds and the end of the animation are not passed on.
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
            Stretch = 0,
            Components = { new CanvasGroup() },
            Children = { Celebration.Rays(middle), stars.StarFX, Kit.Picture("logo", 0.8f).At(0, 744), sky, window, board.At(0, -479), go },
        };
        var content = new SceneObject("Content") { Stretch = 0 };
        // They cover those of the level, which shine through the dim.
        var coins = ItemCounter.Template("icon-coin", Coins, waitsForPrize: true).At(-354, 904);
        var cash = ItemCounter.Template("icon-cash", Cash, waitsForPrize: true).At(354, 904);
        coins.Scale = cash.Scale = new Vector3(0.78f);

        // RewardIcon and RewardObj are the same object. The anchors are found by the icon names
        // given to the counters above, so a renamed icon must be changed in both places.
        view = new VZ_UILevelPassView
        {
            Anim = animation, rewardImage = icon.Image, rewardCount = count.Text, Stars = stars,
            Content = content, RewardIcon = icon, RewardObj = icon, CoinAnchor = coins.Find("icon-coin")!, DollarAnchor = cash.Find("icon-cash")!,
        };
        forward.Parent = view;
        // The root starts inactive and has to be activated by whoever shows it. Its button spans
        // the whole view, so a tap need not hit the hint. The counters come after the dim and the
        // animation, and so lie above both.
        return new SceneObject
        {
            Active = false,
            Stretch = 0,
            Components = { view, new Button { Click = () => view.OnOpenNext() } },
            Children =
            {
                new SceneObject("Dim") { Stretch = 0, Components = { new Image { Sprite = Sprite.Plain, Color = Kit.Ink.WithAlpha(0.8f) }, new ClipPlayer { Clips = { new Clip("in", 0.3f).Fade("", (0, 0), (0.3f, 1)) } } } },
                new SceneObject("Animation") { Stretch = 0, Components = { animation, forward }, Children = { group } },
                coins, cash, content,
            },
        };
    }

    /// <summary>The prize comes up, the stars light one by one, and at last the hint to tap.</summary>
    private static Clip Prize(string name)
    {
        // The fox is held at -520 until 0.2 and the reward at zero size until 0.4, so the board
        // arrives first, then the fox, then what was won.
        var clip = new Clip(name, Length)
            .Fade("Group", (0, 0), (0.15f, 1))
            .Y("Prize", (0, -420), (0.35f, 24), (0.5f, 0))
            .Y("Fox", (0, -520), (0.2f, -520), (0.55f, 26), (0.72f, 0))
            .Scale("logo", (0, 0.6f), (0.3f, 1.08f), (0.45f, 1))
            .Scale("Reward", (0, 0), (0.4f, 0), (0.62f, 1.15f), (0.78f, 1))
            .Fade("Go", (0, 0), (Length - 0.3f, 0), (Length, 1))
            .At(Length, "OnAnimOver");
        for (var i = 1; i <= 3; i++)
        {
            // The stars start at 0.75, 1.05 and 1.35. Burst and event follow 0.1 later, while the
            // star is still growing, and the last one settles at 1.65, just before the hint begins
            // to fade in at 1.7.
            var start = 0.45f + i * 0.3f;
            clip.Scale($"Star{i}", (0, 0), (start, 0), (start + 0.16f, 1.25f), (start + 0.3f, 1))
                .Show($"Burst{i}", (0, false), (start + 0.1f, true))
                .At(start + 0.1f, $"Star{i}");
        }
        return clip;
    }

    /// <summary>
    /// Used for the empty and the full star alike, so that the two cover each other exactly.
    /// </summary>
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
