/// <summary>The cloth around the curtain's hole and the theatre before it, which comes in from all four edges as the hole closes.</summary>
public sealed class CurtainStage : Component
{
    /// <summary>Canvas orders within the curtain: the cloth is 0, and the light of a figure falls on it.</summary>
    public const int LightOrder = 1, StageOrder = 2, FigureOrder = 3;

    /// <summary>The radius at which the hole leaves the whole screen free.</summary>
    private const float OpenRadius = 1120;

    /// <summary>Below this radius the rim shrinks with the hole.</summary>
    private const float FullRimFrom = 120;

    /// <summary>
    /// Offsets from the hole's edge outwards at full rim: ink up to 6, gold from 6 to 58, ink from
    /// 58 to 64, then cloth.
    /// </summary>
    private const float GoldFrom = 6, GoldTo = 58, RimWidth = 64, LampSize = 54;
    private const float FloorSinks = 340, TopRises = 280, DrapeWidth = 204, DrapeTop = 100, DrapeFoot = 1604;
    private const int LampCount = 24;

    /// <summary>
    /// Centres of four pieces, each 270 wide, across the width of 1080.
    /// </summary>
    private static readonly float[] quarters = [135, 405, 675, 945];

    private readonly RoundHole hole, gold = new() { Color = Kit.Gold }, edge = new() { Color = Kit.Ink }, cloth = new() { Sprite = Kit.Art("curtain-cloth") };
    private readonly SideStrip sides = Sides.Curtain();
    private readonly Lamps lamps = new() { Places = new Vector2[LampCount], Chase = false };
    private readonly SceneObject floor = Floor(), top = Top(), left = Kit.Decor("curtain-drape"), right = Kit.Decor("curtain-drape");

    private CurtainStage(RoundHole hole) => this.hole = hole;

    /// <param name="hole">The innermost ring, which everything follows.</param>
    public static SceneObject Template(RoundHole hole, out SceneObject lamps)
    {
        var stage = new CurtainStage(hole);
        // The hole is itself the innermost ink ring. Gold, edge and cloth follow it in the
        // component list, each covering the outer part of the one before.
        hole.Color = Kit.Ink;
        stage.right.Scale = new(-1, 1, 1);
        // Handed out because VZ_UILoadingProgress sizes this object whenever it sets the radius.
        lamps = new SceneObject("Lamps") { Components = { stage.lamps } };
        return new SceneObject("Stage")
        {
            Stretch = 0,
            Components = { stage.sides, hole, stage.gold, stage.edge, stage.cloth, stage },
            Children =
            {
                lamps,
                new SceneObject("Theatre")
                {
                    Components = { new Canvas { Order = StageOrder } }, Children = { stage.floor, stage.left, stage.right, stage.top },
                },
            },
        };
    }

    /// <summary>
    /// Lays everything out at once, so no stale layout shows before the first late frame.
    /// </summary>
    protected override void HandleEnabled() => Follow();

    /// <summary>
    /// Runs late because the radius is set in HandleFrame; the rim then follows in the same frame.
    /// </summary>
    protected override void HandleLateFrame() => Follow();

    private void Follow()
    {
        var radius = hole.Radius;
        // At radius 60 the bands are half as wide, and at 0 they vanish, so the closed curtain
        // shows no ring.
        var rim = MathF.Min(1, radius / FullRimFrom);
        (gold.Radius, edge.Radius, cloth.Radius) = (radius + GoldFrom * rim, radius + GoldTo * rim, radius + RimWidth * rim);
        // The inner rings end 1 past the start of the cloth, so no gap opens between them. At
        // radius 200 the gold starts at 206, the edge at 258, the cloth at 264, and the reach is
        // 265.
        hole.Reach = gold.Reach = edge.Reach = cloth.Radius + 1;

        // Caps a lamp at its share of the circle, so that lamps do not overlap as it shrinks: at
        // radius 100 the rim would give 45, but 628 / 24 allows about 26.
        lamps.Size = MathF.Min(LampSize * rim, radius * MathF.Tau / LampCount);
        for (var i = 0; i < LampCount; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / LampCount);
            lamps.Places[i] = new Vector2(cos, sin) * (radius + RimWidth / 2 * rim);
        }

        // Not clamped: at the full radius of 1500 it is about 1.34, which only moves the parts
        // further out.
        var open = radius / OpenRadius;
        // The sides are solid up to radius 560 and gone from 1120.
        sides.Alpha = Math.Clamp(2 * (1 - open), 0, 1);
        floor.At(0, -FloorSinks * open);
        top.At(0, TopRises * open);
        // The drapes stretch to keep up with the rising top and the sinking floor. Closed, x is
        // 102 and the left drape touches the screen's edge from inside; at open = 1 it is -102,
        // just outside.
        var (from, to, x) = (DrapeTop - TopRises * open, DrapeFoot + FloorSinks * open, DrapeWidth * (0.5f - open));
        left.Size = right.Size = new(DrapeWidth, to - from);
        left.On(x, (from + to) / 2);
        right.On(1080 - x, (from + to) / 2);
    }

    private static SceneObject Floor() => new("Floor")
    {
        Children =
        {
            quarters.Select(x => Overlapping(Kit.Decor("curtain-stage")).On(x, 1750)),
            quarters.Select(x => Kit.Decor("glow", 0.8f).Tinted("#FFF0B899").On(x, 1712)),
        },
    };

    /// <summary>
    /// The twelve lamps stand 90 apart around x = 540, from 45 to 1035.
    /// </summary>
    private static SceneObject Top() => new("Top")
    {
        Children =
        {
            quarters.Select(x => Overlapping(Kit.Decor("curtain-swag")).On(x, 125)),
            Enumerable.Range(1, 3).Select(Tassel),
            new SceneObject("Lamps")
            {
                Components = { new Lamps { Places = [.. Enumerable.Range(0, 12).Select(i => new Vector2(90 * i - 495, 0))], Size = 51 } },
            }
                .On(540, 28),
        },
    };

    /// <summary>
    /// Numbers 1 to 3 hang at 270, 540 and 810, where two swags meet. Pinned at the top, neighbours
    /// swing in opposite directions and at slightly different times, so they do not move in step.
    /// </summary>
    private static SceneObject Tassel(int number)
    {
        var tassel = Kit.Decor("curtain-tassel").On(270 * number, 60);
        tassel.Pivot = new(0.5f, 1);
        return tassel.Swings(number % 2 == 0 ? 6 : -6, 1.3f + 0.1f * number);
    }

    /// <summary>Sprites that only touch would show a seam at some sizes of the window.</summary>
    private static SceneObject Overlapping(SceneObject part)
    {
        part.Size += new Vector2(2, 0);
        return part;
    }
}
