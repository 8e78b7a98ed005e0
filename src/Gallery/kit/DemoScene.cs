/*
 * Yields one screen object that holds a background, rocking tiles, a title, a scrolling list and a
 * button. Motion comes from three sources: a clip and a Wave component on each tile's holder, and
 * a tween that the button's click starts. The list is built from plain layout components, and the
 * state of the button lives in local variables that its click handler captures.
 */
namespace Gallery;

public sealed class DemoScene() : GalleryScene("demo", "what the engine can do")
{
    /// <summary>
    /// Each name is also the end of a sprite name, "tile-cyan" for instance, and the order is that
    /// of the row from left to right.
    /// </summary>
    private static readonly string[] Colors = ["cyan", "yellow", "green", "blue", "red", "purple"];

    public override IEnumerable<SceneObject> Build()
    {
        yield return new SceneObject("Demo")
        {
            IsScreen = true,
            Children =
            {
                new SceneObject("Sky") { Size = new(1080, 1920), Components = { new Image { Sprite = Kit.Art("puzzle-background") } } },
                Tiles(),
                Title(),
                List(),
                Counter(),
            },
        };
    }

    /// <summary>Tiles that a clip rocks, on waves made of tweens.</summary>
    private static SceneObject Tiles()
    {
        var row = new SceneObject("Tiles") { Position = new(0, 430, 0) };
        for (var i = 0; i < Colors.Length; i++)
        {
            // The picture sits in a child, so that the clip can turn and scale it while Wave moves
            // the holder. The clip finds it by the name "Tile", which must match. Its first and
            // last keys are equal, so the loop closes without a jump.
            var tile = new SceneObject("Tile") { Components = { new SpriteRenderer { Sprite = Kit.Art("tile-" + Colors[i]), Order = 2 } } };
            // 2.5 is the middle of the indices 0 to 5, so the holders stand from -375 to 375 in
            // steps of 150; a further colour would need a new middle. The pause grows by 0.15
            // seconds per tile, up to 0.75, which makes the wave run along the row.
            row.Children.Add(new SceneObject(Colors[i])
            {
                Position = new((i - 2.5f) * 150, 0, 0),
                Children = { tile },
                Components =
                {
                    new Wave { Pause = i * 0.15f },
                    new ClipPlayer
                    {
                        Clips =
                        {
                            new Clip("rock", 1.6f, loop: true).Turn("Tile", (0, -12), (0.8f, 12), (1.6f, -12))
                                .Scale("Tile", (0, 1), (0.4f, 1.12f), (0.8f, 1), (1.2f, 1.12f), (1.6f, 1)),
                        },
                    },
                },
            });
        }
        return row;
    }

    /// <summary>
    /// The ribbon is 150 high and so ends 75 below its middle; the note, 50 high at -110, begins at
    /// -85 and thus lies below it.
    /// </summary>
    private static SceneObject Title() => new("Title")
    {
        Position = new(0, 740, 0),
        Size = new(860, 150),
        Components = { new Image { Sprite = Kit.Art("ribbon"), Kind = ImageKind.Sliced } },
        Children =
        {
            new SceneObject("Text") { Position = new(0, 14, 0), Size = new(560, 90), Components = { new Text { Value = "FAIRGROUND", FontSize = 64 } } },
            new SceneObject("Note")
            {
                Position = new(0, -110, 0), Size = new(900, 50),
                Components = { new Text { Value = "drawn in <color=#FFE27A>one</color> call, <size=56>sharp</size> at any size", FontSize = 34 } },
            },
        },
    };

    private static SceneObject List()
    {
        // Pivot and anchors are at the top and the height starts at 0, so the content grows
        // downwards as FitContent measures it. The width stays at 760, which leaves 740 for a row
        // between the paddings of 10. Twelve rows of 132 with eleven gaps of 16 and the padding
        // make 1780, far more than the view's 620, so there is something to scroll.
        var content = new SceneObject("Content")
        {
            Pivot = new(0.5f, 1),
            Anchors = new(0.5f, 1),
            Size = new(760, 0),
            Components = { new ColumnLayout { Spacing = 16, Padding = new Margins(10) }, new FitContent { Width = false } },
        };
        for (var i = 1; i <= 12; i++)
            content.Children.Add(Row(i));
        return new SceneObject("List")
        {
            Position = new(0, -80, 0),
            Size = new(900, 760),
            Components = { new Image { Sprite = Kit.Art("panel"), Kind = ImageKind.Sliced } },
            Children =
            {
                new SceneObject("View")
                {
                    // The content is both the child of the view and the target of its ScrollView:
                    // the first puts it under the clip area, the second makes it move.
                    Position = new(0, 14, 0),
                    Size = new(780, 620),
                    Components = { new ClipArea(), new Image(), new ScrollView { Content = content } },
                    Children = { content },
                },
            },
        };
    }

    private static SceneObject Row(int number) => new("Row")
    {
        Size = new(740, 132),
        Components = { new Image { Sprite = Kit.Art("inset"), Kind = ImageKind.Sliced } },
        Children =
        {
            new SceneObject("Icon") { Position = new(-300, 0, 0), Scale = new(0.8f), Components = { new Image { Sprite = Kit.Art("icon-coin") } } },
            new SceneObject("Text")
            {
                Position = new(20, 0, 0), Size = new(480, 60),
                Components = { new Text { Value = $"Prize number {number}", FontSize = 44, Align = TextAlign.Left, Look = TextLook.Plain, Color = Kit.Brown } },
            },
            new SceneObject("Star")
            {
                Position = new(300, 0, 0), Size = new(112, 112),
                Components = { new Image { Sprite = Kit.Art("star-empty") } },
                Children =
                {
                    new SceneObject("Fill")
                    {
                        // The divisor is a float, so that row 3 fills a quarter and row 12 the
                        // whole star; whole numbers would give 0 up to row 11.
                        Size = new(112, 112),
                        Components =
                        {
                            new Image { Sprite = Kit.Art("star-full"), Kind = ImageKind.Filled, FillWay = FillWay.Round, FillAmount = number / 12f },
                        },
                    },
                },
            },
        },
    };

    /// <summary>A button that counts its clicks.</summary>
    private static SceneObject Counter()
    {
        var label = new Text { Value = "TAP ME", FontSize = 56 };
        // Does not play when shown; a burst waits for the Play call in the click handler.
        var confetti = new Particles
        {
            Sprites = { Kit.Art("confetti-curl"), Kit.Art("confetti-scrap"), Kit.Art("confetti-slip") },
            Burst = 40, PlaysOnShow = false, Speed = (500, 1100), Direction = (50, 130), Gravity = new(0, -1500), StartSize = (24, 48), Spin = (-400, 400),
            StartLifetime = (1, 1.6f), StartColor = Kit.Pale, EndColor = Kit.Orange, Order = 3,
        };
        // Loops at a steady rate, and the size curve lets each sparkle grow from nothing and
        // shrink again, so none pops in or out.
        var sparkles = new Particles
        {
            Sprites = { Kit.Art("sparkle") }, Rate = 14, Loop = true, Box = new(520, 160), Speed = (0, 40), StartSize = (20, 46), StartLifetime = (0.5f, 0.9f),
            SizeOverLife = new Curve { (0, 0), (0.5f, 1), (1, 0) }, Order = 3,
        };
        var sound = new AudioSource { Clip = Host.Current.Assets.Clip("Button_Effective") };
        // Captured by the click handler, so the count lasts as long as the button does. It is
        // raised before it is shown: the first tap reads 1.
        var clicks = 0;
        var button = new SceneObject("Button") { Position = new(0, -700, 0), Size = new(460, 140) };
        button.Components.Add(new Image { Sprite = Kit.Art("button-orange"), Kind = ImageKind.Sliced });
        button.Components.Add(new Button
        {
            Click = () =>
            {
                label.Value = $"TAPPED {++clicks}";
                // Shrinks at once, so that the tween has a way back from 0.9 to 1 to spring over.
                button.Scale = new(0.9f);
                button.ScaleTo(1, 0.4f).Ease(Ease.OutElastic);
                confetti.Play();
                sound.Play();
            },
        });
        button.Components.Add(sound);
        button.Children.Add(new SceneObject("Label") { Position = new(0, 8, 0), Size = new(380, 80), Components = { label } });
        button.Children.Add(new SceneObject("Confetti") { Components = { confetti } });
        button.Children.Add(new SceneObject("Sparkles") { Components = { sparkles } });
        return button;
    }

    /// <summary>Goes up and down for ever.</summary>
    private sealed class Wave : Component
    {
        /// <summary>
        /// Read once at the start, hence settable only at creation.
        /// </summary>
        public float Pause { get; init; }

        /// <summary>
        /// The target is 60 above the position at the start, so the holder must be in its place by
        /// then. With 0.8 seconds each way, a full wave takes 1.6 seconds, as long as the clip.
        /// </summary>
        protected override void HandleStarted() =>
            Object.LocalMoveTo(Object.Position + new Vector3(0, 60, 0), 0.8f).Ease(Ease.InOutSine).Delay(Pause).Loops(-1, backAndForth: true);
    }
}
