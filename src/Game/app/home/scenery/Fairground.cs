/// <summary>The fair on its meadow, behind the loading screen and the map. Places count from the upper left of the screen.</summary>
public static class Fairground
{
    private const float SignScale = 0.95f;
    private const float WheelRadius = 206, WheelTurnTime = 80;
    private const int Cabins = 12;

    private static readonly Color[] cabinColors = ["#F6A98A", "#FBE3A4", "#A9DDC0", "#F7C3C6"];

    /// <summary>The lamps that are painted on the sign's board, clockwise from its upper left.</summary>
    private static readonly Vector2[] signLamps =
    [
        new(22, 142), new(62, 84), new(142, 64), new(221, 50), new(300, 41), new(380, 38), new(460, 41), new(539, 50), new(618, 64), new(698, 84),
        new(738, 142), new(733, 432), new(698, 454), new(618, 454), new(539, 454), new(460, 454), new(380, 454), new(300, 454), new(221, 454),
        new(142, 454), new(62, 454), new(27, 432),
    ];

    public static SceneObject Scenery() => Skyline().Holding(Kit.Decor("home-meadow").On(540, 1420));

    /// <summary>
    /// The upper 1200 points. Rays, wheel and clouds move by the time since the game started, so the map goes on where the loading
    /// screen ends.
    /// </summary>
    public static SceneObject Skyline()
    {
        var sky = Kit.Decor("home-sky", 4).On(540, 600);
        sky.Size += new Vector2(16);
        return new SceneObject("Fairground")
        {
            Children =
            {
                sky,
                new SceneObject("Sun") { Components = { new SunRays { Color = "#FFFFFF29" } } },
                Cloud(60, 420, 0.9f, 11),
                Cloud(1010, 330, 0.8f, 9),
                Cloud(930, 640, 1, 14),
                Cloud(90, 760, 0.7f, 7),
                Cloud(520, 230, 0.6f, 6),
                Kit.Decor("home-wheel-stand").On(292, 1018),
                Wheel().On(292, 868),
                Kit.Decor("home-tents").On(540, 980),
            },
        };
    }

    /// <summary>The game's name on a board with chasing lamps.</summary>
    public static SceneObject Sign()
    {
        var lamps = new Lamps { Places = [.. signLamps.Select(lamp => new Vector2(lamp.X - 380, 245 - lamp.Y))], Size = 34 };
        var twinkle = new Particles
        {
            Sprites = { Kit.Art("sparkle") }, Rate = 1.2f, Loop = true, Box = new(640, 260), Speed = (0, 0), StartSize = (40, 64), StartLifetime = (0.5f, 0.7f),
            SizeOverLife = new() { (0, 0), (0.4f, 1), (1, 0) },
        };
        return new SceneObject("Sign")
        {
            Scale = new(SignScale),
            Children =
            {
                Kit.Decor("logo-board"),
                new SceneObject("Lamps") { Components = { lamps } },
                Kit.Decor("logo").At(0, 7),
                new SceneObject("Twinkle") { Components = { twinkle } },
            },
        };
    }

    /// <param name="speed">Points a second.</param>
    private static SceneObject Cloud(float x, float y, float scale, float speed)
    {
        const float beyondEdge = 140, way = 1080 + 2 * beyondEdge;
        var cloud = Kit.Decor("cloud", scale).Tinted("#FFFFFFA0");
        cloud.Components.Add(new ByTheClock(time => cloud.On((x + beyondEdge + speed * time) % way - beyondEdge, y)));
        return cloud;
    }

    private static SceneObject Wheel()
    {
        var rim = Kit.Decor("home-wheel");
        List<SceneObject> cabins = [.. Enumerable.Range(0, Cabins).Select(i => Kit.Decor("home-cabin").Tinted(cabinColors[i % cabinColors.Length]))];
        return new SceneObject("Wheel") { Components = { new ByTheClock(Turn) }, Children = { rim, cabins } };

        void Turn(float time)
        {
            rim.Angle = -360 * (time / WheelTurnTime % 1);
            for (var i = 0; i < Cabins; i++)
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(rim.Angle + 360f * (i + 0.5f) / Cabins));
                cabins[i].At(cos * WheelRadius, sin * WheelRadius);
            }
        }
    }
}
