/*
 * Builds the table of effects for bombs, rockets, colour balls and the hammer, and for the making
 * and pairing of items. Pictures, splinters and sparkles come from EffectParts; the clips here
 * scale, turn and fade them by child name, so a renamed child needs its clip changed as well. The
 * two loops add one entry for each colour and one for each direction. EffectTemplates joins the
 * table to its own and registers it. BallWindsUp and BallHit loop until their owner takes them
 * away.
 */
using static EffectParts;
using PuzzleDir = QZ_NerraScene.PuzzleDir;

/// <summary>The pooled effects of items that go off.</summary>
public static class ItemEffectTemplates
{
    private static readonly Color Fire = "#D84E17";

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = Build();

    private static Dictionary<string, Func<SceneObject>> Build()
    {
        var all = new Dictionary<string, Func<SceneObject>>
        {
            ["FX_BombPop"] = () => Blast(1, 12),
            ["FX_7x7Pop"] = () => Blast(1.5f, 18),
            ["FX_MageHV"] = ItemMade,
            ["FX_PairRays"] = RocketsRise,
            ["FX_Compose"] = BallWindsUp,
            ["FX_ComposeEnd"] = BallBursts,
            ["FX_LightingBolt"] = Bolt,
            ["FX_AllTriggeredPop_Puzzlebroke"] = () => BallHit(Cream),
            ["FX_item_shizixiao"] = HammerCross,
        };
        for (var value = NodeValue.Cyan; value <= NodeValue.Purple; value++)
        {
            // Looked up once for each pass and captured by that pass's factory, so each name keeps
            // its own colour.
            var light = TileColors.Light(value);
            all["FX_AllTriggeredPop_" + value] = () => BallHit(light);
        }
        for (var dir = PuzzleDir.Down; dir <= PuzzleDir.Right; dir++)
        {
            // Degrees anticlockwise from the right, with Down as the default arm. Missile draws
            // the rocket pointing right and turns it by this.
            var angle = dir switch { PuzzleDir.Right => 0, PuzzleDir.Up => 90, PuzzleDir.Left => 180, _ => 270 };
            all["FX_Line_daodan_" + dir] = () => Missile(angle);
        }
        return all;
    }

    /// <summary>Half a rocket on its tail of fire, which leaves sparkles behind.</summary>
    private static SceneObject Missile(float angle)
    {
        // Used twice, for the width of the trail picture (4 × 112 = 448 units) and for
        // trailLength, so that the two cannot drift apart.
        const float cells = 4;
        // The pivot is the right end, which puts the trail behind the rocket's centre; a change of
        // its length on x leaves that end in place.
        var trail = Picture("Trail", "rocket-trail", new(cells * 112, 74), Color.White, new(1, 0.5f));
        return new SceneObject
        {
            Components = { new QZ_GameNerraLineFX { startMinSpeed = 25, Trail = trail, trailLength = cells } },
            Children =
            {
                new SceneObject("Sparkles")
                {
                    // Kept outside the body, so the sparkles are not turned with the rocket.
                    Components =
                    {
                        new Particles
                        {
                            // 70 a second for 0.7 seconds makes about 49 sparkles. StaysBehind
                            // leaves them where they were born and does not carry them along,
                            // which is what draws the path.
                            Sprites = { Kit.Art("sparkle") }, Rate = 70, Duration = 0.7f, StaysBehind = true,
                            StartColor = Spark, EndColor = Orange, Box = new(70, 70),
                            StartSize = (22, 52), Speed = (10, 70), StartLifetime = (0.25f, 0.55f), SizeOverLife = Celebration.Twinkle,
                        },
                    },
                },
                new SceneObject("Body")
                {
                    Angle = angle,
                    Components =
                    {
                        new ClipPlayer { Clips = { new Clip("fly", 0.15f).Scale("Rocket", (0, 1.3f), (0.15f, 1.1f)) } },
                    },
                    Children = { trail, Picture("Rocket", "rocket-half", new(112)) },
                },
            },
        };
    }

    /// <summary>Fire that bursts open from cream to orange, a heavy ring, and large splinters that fall.</summary>
    private static SceneObject Blast(float size, int splinters)
    {
        // Half the width of the ring and the wave, in units: 2.7 cells of 112 are 302.4 at size 1
        // and 453.6 at 1.5. The fire pictures are slightly narrower, at 1.9 times this and not 2.
        var reach = 2.7f * 112 * size;
        // The splinters are shared among three colours by integer division: 12 gives 4 of each and
        // 18 gives 6. A count that 3 does not divide loses its remainder.
        return new SceneObject
        {
            Components =
            {
                new ClipPlayer
                {
                    // The light layers go first, the flash at 0.22 seconds, the flame at 0.28 and
                    // the fire at 0.34, so the blast turns from cream to orange as it dies. The
                    // ring is gone by 0.36 and the wave, held at 0 until 0.06, by 0.5. Keep this
                    // order of ends if you change the times, or the colours will run the other
                    // way.
                    Clips =
                    {
                        new Clip("pop", 0.6f)
                            .Scale("Fire", (0, 0.35f), (0.07f, 0.95f), (0.15f, 1), (0.34f, 0)).Turn("Fire", (0, 0), (0.34f, 20))
                            .Scale("Flame", (0, 0.35f), (0.06f, 0.78f), (0.13f, 0.74f), (0.28f, 0)).Turn("Flame", (0, 14), (0.3f, -10))
                            .Scale("Flash", (0, 0.4f), (0.05f, 0.62f), (0.11f, 0.5f), (0.22f, 0)).Turn("Flash", (0, 30), (0.3f, 40))
                            .Scale("Ring", (0, 0.3f), (0.1f, 0.85f), (0.36f, 1.08f)).Fade("Ring", (0, 0), (0.06f, 1), (0.18f, 1), (0.36f, 0))
                            .Scale("Wave", (0, 0), (0.06f, 0), (0.2f, 0.85f), (0.5f, 1.25f)).Fade("Wave", (0, 1), (0.25f, 0.7f), (0.5f, 0)),
                    },
                },
            },
            Children =
            {
                Picture("Wave", "ring", new(reach * 2), Cream),
                Picture("Ring", "ring", new(reach * 2), Orange),
                Splinters(Orange, splinters / 3, size), Splinters(Spark, splinters / 3, size), Splinters(Fire, splinters / 3, size),
                Picture("Fire", "burst", new(reach * 1.9f), Orange),
                Picture("Flame", "burst", new(reach * 1.9f), Spark),
                Picture("Flash", "burst", new(reach * 1.9f), Cream),
                Sparkles(Cream, 8, reach * 0.7f),
            },
        };
    }

    private static SceneObject RocketsRise()
    {
        // Tied to the shared time of the rocket pair, so the rays follow when it changes. They are
        // full at 70% of it, largest at its end and gone 0.15 seconds later.
        const float fires = ItemTimes.TwoRockets, end = fires + 0.15f;
        // The clip moves the whole group, which PairRays names "Rays", and not its three pictures
        // one by one.
        return Kit.Group("", PairRays()).Plays(
            new Clip("rise", end).Scale("Rays", (0, 0), (0.7f * fires, 1), (fires, 1.1f), (end, 0)).Turn("Rays", (0, 0), (end, 60)));
    }

    private static SceneObject ItemMade() => new()
    {
        Components =
        {
            new ClipPlayer
            {
                // The star swells past full size in 0.12 seconds and is gone by 0.35, when the
                // ring has opened to 1.3 and faded as well.
                Clips =
                {
                    new Clip("pop", 0.4f).Scale("Star", (0, 0.2f), (0.12f, 1.2f), (0.35f, 0)).Turn("Star", (0, 0), (0.35f, 60))
                        .Scale("Ring", (0, 0.4f), (0.35f, 1.3f)).Fade("Ring", (0, 1), (0.15f, 0.8f), (0.35f, 0)),
                },
            },
        },
        Children = { Picture("Star", "sparkle", new(190), Cream), Picture("Ring", "ring", new(136), Spark), Sparkles(Spark, 6, 60) },
    };

    /// <summary>Rings and sparks that the ball draws in, until its owner takes them away.</summary>
    private static SceneObject BallWindsUp()
    {
        // The length of one loop; the keys below are fractions of it, so changing it alters the
        // pace and keeps the rings in step.
        const float beat = 0.42f;
        return new SceneObject
        {
            Components =
            {
                new ClipPlayer
                {
                    // Both rings shrink from 2.1 to 0.7, half a beat apart. Ring2 starts midway at
                    // 1.4, reaches 0.7 at 0.21 seconds, jumps back to 2.1 at alpha 0 just after,
                    // and ends at 1.4 where it began, so the loop does not show. The rays go from
                    // 60 degrees back to 0 at each loop, so their picture has to look the same
                    // after a turn of 60.
                    Clips =
                    {
                        new Clip("draw", beat, loop: true)
                            .Scale("Ring1", (0, 2.1f), (beat, 0.7f)).Fade("Ring1", (0, 0), (beat * 0.4f, 0.9f), (beat, 1))
                            .Scale("Ring2", (0, 1.4f), (beat / 2, 0.7f), (beat / 2 + 0.01f, 2.1f), (beat, 1.4f))
                            .Fade("Ring2", (0, 0.9f), (beat / 2, 1), (beat / 2 + 0.01f, 0), (beat, 0.9f))
                            .Turn("Rays", (0, 0), (beat, 60)),
                    },
                },
            },
            Children =
            {
                Picture("Rays", "rays", new(300), Cream.WithAlpha(0.7f)), Picture("Ring1", "ring", new(136), Spark),
                Picture("Ring2", "ring", new(136), Cream),
            },
        };
    }

    private static SceneObject BallBursts() => new()
    {
        Components =
        {
            new ClipPlayer
            {
                // Flash and flame turn opposite ways, so their points do not move as one. The
                // flash goes first, at 0.26 seconds, then the flame at 0.32, and the ring and rays
                // last, at 0.45.
                Clips =
                {
                    new Clip("pop", 0.5f).Scale("Flash", (0, 0.5f), (0.1f, 1.1f), (0.26f, 0)).Turn("Flash", (0, 0), (0.3f, 40))
                        .Scale("Flame", (0, 0.5f), (0.1f, 1.1f), (0.32f, 0)).Turn("Flame", (0, 0), (0.32f, -30))
                        .Scale("Ring", (0, 0.3f), (0.45f, 1)).Fade("Ring", (0, 1), (0.2f, 0.9f), (0.45f, 0))
                        .Scale("Rays", (0, 0.4f), (0.15f, 1), (0.45f, 0)).Turn("Rays", (0, 0), (0.45f, 50)),
                },
            },
        },
        Children =
        {
            Picture("Rays", "rays", new(520), Spark), Picture("Flame", "burst", new(330), Spark), Picture("Flash", "burst", new(230), Cream),
            Picture("Ring", "ring", new(460), Cream), Sparkles(Spark, 12, 120),
        },
    };

    private static SceneObject Bolt()
    {
        const int points = 12;
        // A wide, slightly clear stroke for the glow and a narrow, solid one for the core.
        Line[] lines = [Stroke(34, 0.8f), Stroke(12, 1)];
        // The lines given to LightningBoltEx are the very ones attached to the two children, so
        // what it does to them is what is drawn. The curve is 0 at both ends and 1 from 0.2 to
        // 0.8.
        return new SceneObject
        {
            Components = { new LightningBoltEx { lines = lines, RandomRangeCurve = new() { (0, 0), (0.2f, 1), (0.8f, 1), (1, 0) } } },
            Children = { new SceneObject("Glow") { Components = { lines[0] } }, new SceneObject("Core") { Components = { lines[1] } } },
        };

        static Line Stroke(float width, float alpha)
        {
            // Strokes taper to 70% of their width: 34 to 23.8 and 12 to 8.4.
            var line = new Line { Width = width, EndWidth = width * 0.7f, Color = Color.White.WithAlpha(alpha), Layer = SortingLayer.Top, Order = 0 };
            // Adds twelve zero points, so the line has its full count from the start and later
            // code can set points by index. Both strokes get the same count.
            line.Points.AddRange(new Vector3[points]);
            return line;
        }
    }

    /// <summary>On a tile that an arc has hit, until it pops.</summary>
    private static SceneObject BallHit(Color light) => new()
    {
        Components =
        {
            new ClipPlayer
            {
                // Ends on the values it starts with, 0.35 for alpha and 0.95 for scale, so the
                // beat loops without a jump.
                Clips =
                {
                    new Clip("beat", 0.3f, loop: true).Fade("Light", (0, 0.35f), (0.15f, 0.8f), (0.3f, 0.35f))
                        .Scale("Light", (0, 0.95f), (0.15f, 1.1f), (0.3f, 0.95f)),
                },
            },
        },
        Children =
        {
            Picture("Light", "glow", new(170), Cream),
            new SceneObject("Sparkles")
            {
                Components =
                {
                    new Particles
                    {
                        // The burst of 2 shows something at once, before the steady rate of 8 a
                        // second has made its first. The given colour goes to these sparkles; the
                        // glow behind them is cream for every tile.
                        Sprites = { Kit.Art("sparkle") }, Burst = 2, Rate = 8, Loop = true, StartColor = light, Radius = 58,
                        StartSize = (20, 40), Speed = (0, 20), StartLifetime = (0.2f, 0.4f), SizeOverLife = Celebration.Twinkle,
                    },
                },
            },
        },
    };

    private static SceneObject HammerCross() => new()
    {
        Components =
        {
            new ClipPlayer
            {
                // Row and column share the same keys, because the column is a bar turned by 90
                // degrees and its ScaleX also runs along its length. The bars shoot out from the
                // middle in 0.14 seconds, then thin to nothing by 0.45.
                Clips =
                {
                    new Clip("strike", 0.5f)
                        .ScaleX("Row", (0, 0), (0.14f, 1), (0.3f, 1)).ScaleY("Row", (0, 1.4f), (0.14f, 1), (0.45f, 0))
                        .ScaleX("Column", (0, 0), (0.14f, 1), (0.3f, 1)).ScaleY("Column", (0, 1.4f), (0.14f, 1), (0.45f, 0)),
                },
            },
        },
        Children = { Bar("Row", 0), Bar("Column", 90), Sparkles(Spark, 10, 200) },
    };

    private static SceneObject Bar(string name, float angle)
    {
        // With the default pivot at the centre the bar grows both ways. Its 2300 units are about
        // twenty cells of 112.
        var bar = Picture(name, "glow", new(2300, 130), Spark);
        bar.Angle = angle;
        return bar;
    }
}
