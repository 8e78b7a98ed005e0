/// <summary>What the shops, offers and gifts are built of, on top of <see cref="Kit"/>.</summary>
public static class StoreKit
{
    public const float PopupWidth = 940;

    public static readonly Color Night = "#4751A0";

    private static readonly Color shineBlue = "#9FB4FF";

    /// <summary>The body of a popup: a panel with ribbon and cross, and parts that were placed on the screen with On.</summary>
    /// <param name="top">The panel's upper edge, from the top of the screen.</param>
    /// <param name="close">None for a popup without a cross.</param>
    public static SceneObject Popup(float top, float height, SceneObject title, Action? close, params ReadOnlySpan<SceneObject> parts) => new("Body")
    {
        Children = { PopupFrame.Panel(PopupWidth, height, title, close).On(540, top + height / 2), parts.ToArray() },
    };

    /// <summary>Puts parts behind the panel of a popup's body. They rise from behind its ribbon when the popup is shown.</summary>
    public static SceneObject WithTop(this SceneObject body, params ReadOnlySpan<SceneObject> parts)
    {
        var top = new SceneObject("Top")
        {
            Components = { new ClipPlayer { Clips = { new Clip("rise", 0.5f).Y("", (0, -260), (0.1f, -260), (0.4f, 14), (0.5f, 0)) } } },
            Children = { parts.ToArray() },
        };
        body.Children.Add(top);
        top.SetAsFirst();
        return body;
    }

    /// <summary>Rays that turn slowly, over a soft light.</summary>
    /// <param name="size">The diameter of the rays.</param>
    public static SceneObject Shine(float size, Color? color = null, float alpha = 0.55f)
    {
        var light = (color ?? shineBlue).WithAlpha(alpha);
        return Celebration.Shine(size, light, size * 0.7f, light);
    }

    /// <summary>Sparkles that blink by turns, each at a place relative to the middle.</summary>
    public static SceneObject Sparkles(params ReadOnlySpan<(float X, float Y)> places)
    {
        const float turn = 0.7f;
        var sparkles = new SceneObject("Sparkles");
        var length = turn * (places.Length + 1);
        for (var i = 0; i < places.Length; i++)
        {
            var size = 56 - i % 2 * 16;
            var blink = new Clip("blink", length, loop: true).Scale("", (turn * i, 0), (turn * (i + 1), 1), (turn * (i + 2), 0));
            sparkles.Children.Add(Kit.Decor("sparkle").Sized(size, size).Tinted("#FFF6C8").Plays(blink).At(places[i].X, places[i].Y));
        }
        return sparkles;
    }

    /// <summary>A bunch of balloons that sways about the end of its strings, which is also its place.</summary>
    public static SceneObject Balloons(float scale = 1)
    {
        var balloons = Kit.Decor("shop-balloons", scale);
        balloons.Pivot = new(0.5f, 0);
        return balloons.Swings(4, 3.4f);
    }

    /// <summary>Striped cloth across the whole screen. It takes the pointer.</summary>
    public static SceneObject Wall(Color color, float height)
    {
        const float width = 1080, stripe = 180;
        var wall = new SceneObject("Wall") { Size = new(width, height), Components = { new Image { Sprite = Sprite.Plain, Color = color } } };
        for (var x = (stripe - width) / 2; x < width / 2; x += stripe)
        {
            var cloth = Kit.Decor("stall-cloth").Tinted(color).At(x, 0);
            (cloth.AnchorMin, cloth.AnchorMax, cloth.Size) = (new(0.5f, 0), new(0.5f, 1), new(stripe, 0));
            wall.Children.Add(cloth);
        }
        return wall;
    }

    /// <summary>A string of lamps across the whole screen.</summary>
    public static SceneObject Lights() =>
        Kit.Group("Lights", Kit.Decor("stall-lights").At(-360, 0), Kit.Decor("stall-lights"), Kit.Decor("stall-lights").At(360, 0));

    /// <summary>The signboard with a word that is drawn once for each language.</summary>
    public static SceneObject Sign(LanguageSprite word, float scale = 1)
    {
        var lettering = new SceneObject("Word").With(new Image { TakesPointer = false }, new ImageLocalization { _localizeId = word });
        return Kit.Decor("shop-sign").Scaled(scale).Holding(lettering.At(0, -6));
    }

    /// <summary>The line that says that no real money moves, or that nothing leaves the computer.</summary>
    public static SceneObject Notice(TextId text, float width = 820, float height = 64)
    {
        var card = Kit.Board("card", width, height, 0.6f);
        card.Children.Add(Kit.Words(text, 30, width - 40, height - 10));
        return card;
    }

    /// <summary>The green button that plays a video.</summary>
    public static SceneObject VideoButton(TextId caption, Action click, float width = 600) =>
        Kit.WideButton(Kit.ButtonColor.Green, Kit.IconAndCaption("icon-video", Kit.Label(caption, 56, width - 230).Wrapping(), width), click, width);

    /// <summary>A red star that swings, with something written on it.</summary>
    public static SceneObject Burst(float scale, params ReadOnlySpan<SceneObject> content) =>
        Kit.Decor("offer-burst", scale).Turned(-10).Holding(content).Swings(5, 2.2f);

    /// <summary>Lets a part pop in when it is shown, after those with a lower number.</summary>
    public static SceneObject PoppingIn(this SceneObject part, int number)
    {
        var start = 0.15f + 0.08f * number;
        return part.Plays(new Clip("pop", start + 0.3f).Scale("", (0, 0), (start, 0), (start + 0.18f, 1.12f), (start + 0.3f, 1)));
    }
}
