/// <summary>
/// The parts that all views are built of, in the look of the game. Sizes are points of the reference screen; a part lies in
/// the middle of its parent until <see cref="Parts"/> puts it elsewhere.
/// </summary>
public static partial class Kit
{
    /// <summary>How much ink lies over the scene behind a popup.</summary>
    public const float Dim = 0.8f;

    private const float LineHeight = 1.25f;

    /// <summary>Outlines, and what darkens a scene.</summary>
    public static readonly Color Ink = "#1E2350";

    /// <summary>Text on cream.</summary>
    public static readonly Color Brown = "#8A4B2E";

    /// <summary>Small labels and sums on dark ground.</summary>
    public static readonly Color Pale = "#FFE27A";

    /// <summary>Panels and light paint.</summary>
    public static readonly Color Cream = "#FFF6E4";

    /// <summary>Power, and what leads on.</summary>
    public static readonly Color Orange = "#FF8E2E";

    /// <summary>Rewards and metal.</summary>
    public static readonly Color Gold = "#FFC42C";

    /// <summary>Cloth, and what is struck out.</summary>
    public static readonly Color Raspberry = "#F2476A";

    /// <summary>The one way to ask for a sprite by name; the build checks the name.</summary>
    public static Sprite? Art(string name) => Host.Current.Assets.Sprite(name);

    public static SceneObject Picture(string name, float scale = 1)
    {
        var sprite = Art(name);
        return new SceneObject(name) { Size = (sprite?.Size ?? default) * scale, Components = { new Image { Sprite = sprite } } };
    }

    /// <summary>A picture that takes no pointer.</summary>
    public static SceneObject Decor(string name, float scale = 1) => Picture(name, scale).Untouchable();

    /// <summary>A picture of which only one half is drawn: that half, and its mirror image on the same middle.</summary>
    public static SceneObject Halves(string half) => Group(half, Decor(half), Decor(half).Mirrored());

    /// <summary>An object that only holds others together.</summary>
    public static SceneObject Group(string name, params ReadOnlySpan<SceneObject> children) => new SceneObject(name).Holding(children);

    /// <summary>The fox who is sorry, to stand behind a panel.</summary>
    public static SceneObject SadHost() => Decor("host-fox-sad", 1.18f).With(new ClipPlayer
    {
        Clips = { new Clip("sigh", 3, loop: true).Y("", (0, 0), (1.5f, -10), (3, 0)).Turn("", (0, -1), (1.5f, 1), (3, -1)) },
    });

    /// <summary>A picture that stretches between its corners.</summary>
    /// <param name="scale">Of the corners.</param>
    public static SceneObject Board(string name, float width, float height, float scale = 1) => new(name)
    {
        Size = new(width, height),
        Components = { new Image { Sprite = Art(name), Kind = ImageKind.Sliced, SliceScale = scale } },
    };

    /// <summary>White text with an outline. It shrinks to fit its width; 0 is no limit.</summary>
    public static SceneObject Label(string text, float size, float width = 0, TextAlign align = TextAlign.Middle) =>
        TextObject(text, size, width, align, new Text { Look = TextLook.Outlined });

    public static SceneObject Label(TextId id, float size, float width = 0, TextAlign align = TextAlign.Middle) =>
        Translated(id, Label("", size, width, align));

    /// <summary>Brown text for cream ground, in as many lines as it needs.</summary>
    public static SceneObject Words(string text, float size, float width, float height = 0, TextAlign align = TextAlign.Middle)
    {
        var words = TextObject(text, size, width, align, new Text { Look = TextLook.Plain, Color = Brown, Wrap = true });
        if (height > 0)
            words.Size = new(width, height);
        return words;
    }

    public static SceneObject Words(TextId id, float size, float width, float height = 0, TextAlign align = TextAlign.Middle) =>
        Translated(id, Words("", size, width, height, align));

    /// <summary>A heading between two lines that fill the width.</summary>
    public static SceneObject Heading(TextId id, float width)
    {
        var text = Translated(id, TextObject("", TextSize.Body, 0, TextAlign.Middle, new Text { Look = TextLook.Plain, Color = Brown }));
        text.Components.Add(new FitContent { Height = false });
        return new SceneObject("Heading")
        {
            Size = new(width, TextSize.Body * LineHeight),
            Children = { text, new SceneObject("Lines") { Size = new(width, 20), Components = { new HeadingLines { Text = text } } } },
        };
    }

    /// <summary>Leads the eye along a line of a list, from its place to the right.</summary>
    public static SceneObject Dots(int count) =>
        Group("Dots", [.. Enumerable.Range(0, count).Select(static i => Decor("disc", 0.07f).Tinted("#D99A5E").At(i * 27, 0))]);

    /// <summary>Fills the screen, darkens it and takes the pointer. It starts out clear.</summary>
    public static SceneObject Backdrop() => new("Mask")
    {
        Stretch = 0,
        Components = { new Image { Sprite = Sprite.Plain, Color = Ink.WithAlpha(0) } },
    };

    /// <summary>Takes every touch while something must run undisturbed, and shows on request that something goes on.</summary>
    public static SceneObject Shield(bool showsWait)
    {
        var shield = Backdrop();
        shield.Name = "Shield";
        if (showsWait)
        {
            shield.Image.Alpha = 0.35f;
            shield.Children.Add(Waiting());
        }
        return shield;
    }

    /// <summary>Turns until something has arrived.</summary>
    public static SceneObject Waiting() => Board("plaque", 240, 240).Holding(Decor("wait-swirl").Spins(1.2f).At(0, 4));

    private static SceneObject TextObject(string value, float size, float width, TextAlign align, Text text)
    {
        (text.Value, text.FontSize, text.Align, text.TakesPointer) = (value, size, align, false);
        return new SceneObject("Text") { Size = new(width, size * LineHeight), Components = { text } };
    }

    private static SceneObject Translated(TextId id, SceneObject text)
    {
        text.Name = id.Name;
        text.Components.Add(new TextLocalization { Id = id });
        return text;
    }
}
