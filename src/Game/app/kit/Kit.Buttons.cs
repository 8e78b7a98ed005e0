public static partial class Kit
{
    // The face of a button ends above its lip, so what stands on it lies a little higher than the middle.
    private const float WideLift = 7, RoundLift = 5;

    /// <summary>Orange goes on, green takes or pays, blue is the other way, grey waits.</summary>
    public enum ButtonColor { Orange, Green, Blue, Grey }

    /// <summary>A wide button with a caption.</summary>
    public static SceneObject WideButton(ButtonColor color, TextId caption, Action click, float width = ButtonSize.Width, float height = ButtonSize.Height) =>
        WideButton(color, Label(caption, height * 0.42f, width * 0.78f), click, width, height);

    /// <summary>A wide button with anything on it.</summary>
    public static SceneObject WideButton(ButtonColor color, SceneObject content, Action click, float width = ButtonSize.Width, float height = ButtonSize.Height)
    {
        var name = $"button-{color}".ToLowerInvariant();
        var scale = height / ButtonSize.Height;
        content.Position += new Vector3(0, WideLift * scale, 0);
        var button = Board(name, width, height, scale);
        button.Children.Add(content);
        return Press(button, click, new ButtonFace { Down = Art(name + "-down"), Off = Art("button-grey"), Content = content, Sinks = 6 * scale });
    }

    /// <summary>The green button that plays a video in return for something, with the badge that says so.</summary>
    /// <param name="badge">False where the caption says "free" itself, or a prize stands in its corner.</param>
    public static SceneObject VideoButton(TextId caption, Action click, float width = ButtonSize.Wide, float height = ButtonSize.Height, bool badge = true)
    {
        var scale = height / ButtonSize.Height;
        var content = new SceneObject("Content")
        {
            Children =
            {
                Picture("icon-video", scale * 0.88f).At(-width * 0.31f, 0),
                Label(caption, height * 0.38f, width * 0.52f).Wrapping().At(width * 0.1f, 0),
            },
        };
        var button = WideButton(ButtonColor.Green, content, click, width, height);
        if (badge)
            button.Children.Add(FreeBadge().Turned(-8).At(width / 2 - 46, height / 2 - 6));
        return button;
    }

    /// <summary>What stands on a wide button with an icon at its left end.</summary>
    public static SceneObject IconAndCaption(string icon, SceneObject caption, float width, float iconScale = 0.86f) =>
        Group("Content", Decor(icon, iconScale).At(94 - width / 2, 0), caption.At(47, 0));

    /// <summary>"Free" in the player's language.</summary>
    public static SceneObject FreeBadge() => new("free")
    {
        Components = { new Image { TakesPointer = false }, new ImageLocalization { _localizeId = LanguageSprite.free } },
    };

    public static SceneObject RoundButton(string icon, Action click, float scale = 1, float iconScale = 0.92f)
    {
        var content = Picture(icon, scale * iconScale).At(0, RoundLift * scale);
        var button = Picture("round-blue", scale);
        button.Children.Add(content);
        return Press(button, click, new ButtonFace { Down = Art("round-blue-down"), Content = content, Sinks = 6 * scale });
    }

    public static SceneObject CloseButton(Action click)
    {
        var button = Picture("round-close", 0.84f);
        button.Components.Add(new VZ_ButtonSound { CloseButton = true });
        return Press(button, click, new ButtonFace { Down = Art("round-close-down") });
    }

    /// <summary>Makes any part a button: it gives way under the finger and sounds.</summary>
    public static SceneObject Press(SceneObject part, Action click, ButtonFace? face = null)
    {
        var button = new Button { Click = click };
        part.Components.Add(button);
        if (face != null)
            part.Components.Add(face);
        AddFeedback(button);
        return part;
    }

    /// <summary>Adds what every button has and this one lacks.</summary>
    internal static void AddFeedback(Button button)
    {
        var part = button.Object;
        if (part.Get<VZ_ButtonAnimation>() == null)
            part.Components.Add(new VZ_ButtonAnimation { MyButton = button });
        if (part.Get<VZ_ButtonSound>() == null)
            part.Components.Add(new VZ_ButtonSound());
    }
}
