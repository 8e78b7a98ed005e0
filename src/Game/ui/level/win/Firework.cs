/// <summary>A rocket that rises to its object's place and bursts there. It draws nothing at random.</summary>
public sealed class Firework : Graphic
{
    /// <summary>
    /// Seconds. Rises comes before the burst; the others count from it. The sparks are fully open
    /// after Opens, each shrinks over Fades, and all is over at Lasts.
    /// </summary>
    private const float Rises = 0.3f, Opens = 0.55f, Lasts = 1.15f, Fades = 0.35f, FlashTime = 0.3f;

    private static readonly Vector2 streakSize = new(128, 48), launch = new(0, -800);

    /// <summary>
    /// If one of these pictures is missing, Draw paints nothing at all.
    /// </summary>
    private readonly Sprite? streak = Kit.Art("firework-streak"), dot = Kit.Art("firework-dot"), glow = Kit.Art("glow"), sparkle = Kit.Art("sparkle");
    private readonly Spark[] sparks;
    private readonly float radius;
    private float shownAt;

    private Firework(Spark[] sparks)
    {
        (this.sparks, TakesPointer) = (sparks, false);
        // The distance of the farthest spark sets the size of the glow and the flash. Max throws
        // on an empty array, so a firework needs at least one spark.
        radius = sparks.Max(static spark => spark.Place.Length());
    }

    /// <summary>Seconds from being shown to the burst.</summary>
    private float Bursts { get; init; }

    /// <summary>Seconds after which it comes again; 0 for never.</summary>
    private float Period { get; init; }

    /// <summary>A flower of streaks, with a cream heart.</summary>
    public static SceneObject Flower(Color colour, float radius, float bursts, float period = 0)
    {
        // An offset of 0.5 turns a ring by half a gap, so the cream dots sit between the coloured
        // streaks: 16 sparks are 22.5 degrees apart and these are turned by 11.25.
        Spark[] sparks =
        [
            .. Ring(16, radius, 0, colour, radius / 250, isStreak: true),
            .. Ring(16, radius * 0.86f, 0.5f, Kit.Cream, radius / 11, isStreak: false),
            .. Ring(8, radius * 0.52f, 0.5f, Kit.Cream, radius / 330, isStreak: true),
            .. Ring(8, radius * 0.5f, 0, colour, radius / 9, isStreak: false),
        ];
        return new SceneObject("Firework").With(new Firework(sparks) { Bursts = bursts, Period = period });
    }

    /// <summary>A figure of dots, one for each letter of the rows that has a colour.</summary>
    public static SceneObject Figure(string[] rows, IReadOnlyDictionary<char, Color> colours, float step, float bursts)
    {
        // Centres the figure on the object, each row by its own length. In a row of five, the
        // first letter lies 2 steps to the left; of three rows, the first lies 1 step up. Letters
        // without a colour leave gaps.
        var sparks =
            from row in rows.Index()
            from letter in row.Item.Index()
            where colours.ContainsKey(letter.Item)
            let place = new Vector2(letter.Index - (row.Item.Length - 1) / 2f, (rows.Length - 1) / 2f - row.Index) * step
            select new Spark(place, colours[letter.Item], step * 1.3f, IsStreak: false);
        return new SceneObject("Firework").With(new Firework([.. sparks]) { Bursts = bursts });
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        // Enabling the object again starts the firework from the beginning.
        shownAt = Time.Now;
    }

    protected override void Draw(Painter painter)
    {
        // Age is 0 at the burst and negative during the rise. Rises is added before the remainder
        // and taken off after it, so that each round begins with the launch. Before the first
        // launch the remainder stays negative, so nothing is drawn. A Period under 1.45, which is
        // Rises plus Lasts, would cut off the end of each round.
        var age = Time.Now - shownAt - Bursts + Rises;
        age = (Period > 0 ? age % Period : age) - Rises;
        if (streak == null || dot == null || glow == null || sparkle == null || age is < -Rises or > Lasts)
            return;
        if (age < 0)
        {
            // Slows down towards the top: 800 below at the launch, 200 below at half time, 0 at
            // the burst.
            var place = launch * (age * age / (Rises * Rises));
            painter.Picture(glow, place, new Vector2(260), 0, Kit.Pale);
            painter.Picture(streak, place - new Vector2(0, 60), streakSize * new Vector2(1.5f, 0.8f), 90, Kit.Cream);
            return;
        }

        // Opens fast and then eases out: after half of Opens, 0.875 of the way is done.
        var open = 1 - MathF.Pow(MathF.Max(0, 1 - age / Opens), 3);
        var sunk = new Vector2(0, -50 * age * age);
        painter.Picture(glow, sunk, new Vector2(radius * 3.2f * open), 0, Kit.Cream.WithAlpha(1 - age / Lasts));
        for (var i = 0; i < sparks.Length; i++)
        {
            // They go out one after the other, and each ends in a twinkle.
            var spark = sparks[i];
            // The term with i delays nothing but brings the end forward by 0, 0.06, 0.12, 0.03 or
            // 0.09 seconds, in turn. Spark 0 shrinks from 0.8 to 1.15, spark 2 from 0.68 to 1.03.
            var left = Math.Clamp((Lasts - age - i * 7 % 5 * 0.03f) / Fades, 0, 1);
            var place = spark.Place * (open + 0.06f * age) + sunk;
            var size = spark.Size * left * (0.4f + 0.6f * open);
            if (spark.IsStreak)
                painter.Picture(streak, place, streakSize * size, float.RadiansToDegrees(MathF.Atan2(spark.Place.Y, spark.Place.X)), spark.Color);
            else
                painter.Picture(dot, place, new Vector2(size), 0, spark.Color);
            // Every second spark twinkles while it shrinks, brightest in size when half of it is
            // left.
            if (i % 2 == 0 && left is > 0 and < 1)
                painter.Picture(sparkle, place, new Vector2(64 * MathF.Sin(left * MathF.PI)), 0, Color.White);
        }
        if (age < FlashTime)
            painter.Picture(sparkle, Vector2.Zero, new Vector2(radius * 1.5f * (1 - age / FlashTime)), 0, Color.White);
    }

    /// <summary>
    /// SinCosPi takes its angle in units of pi, so 2 * (i + offset) / count goes once round the
    /// circle.
    /// </summary>
    private static IEnumerable<Spark> Ring(int count, float radius, float offset, Color colour, float size, bool isStreak) =>
        Enumerable.Range(0, count).Select(i => float.SinCosPi(2 * (i + offset) / count))
            .Select(way => new Spark(new Vector2(way.CosPi, way.SinPi) * radius, colour, size, isStreak));

    /// <param name="Size">Of a dot in points, of a streak as a scale.</param>
    private readonly record struct Spark(Vector2 Place, Color Color, float Size, bool IsStreak);
}
