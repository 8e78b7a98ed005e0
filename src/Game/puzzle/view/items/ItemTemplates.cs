/*
 * Builds the scene objects of the board's items and of the merged pairs, each from a function kept
 * under its template name. Every builder ends in Shape, directly or through Animated or Show,
 * which joins the view with its pictures and adds the glow for pairing. Single items mostly carry
 * an Animator with an idle clip and a "Use" clip, while pairs play one clip or whirl. Delays given
 * to the views come from the same constants as the clips, mostly from ItemTimes, so a change there
 * moves picture and effect together.
 */
using static EffectParts;

/// <summary>The templates of items and of what two of them become.</summary>
public static class ItemTemplates
{
    private const float Whirl = ItemTimes.Whirl;

    /// <summary>Within this time a pair has risen to three cells.</summary>
    private const float Risen = 0.18f;

    /// <summary>By template name.</summary>
    public static IReadOnlyDictionary<string, Func<SceneObject>> All { get; } = Build();

    /// <summary>
    /// Runs once, but stores functions and not objects, so that each request for a template builds
    /// a new item with parts of its own.
    /// </summary>
    private static Dictionary<string, Func<SceneObject>> Build()
    {
        var all = new Dictionary<string, Func<SceneObject>>
        {
            ["PuzzleNodeItemLine1"] = Rocket,
            ["PuzzleNodeItemArea3"] = Bomb,
            ["PuzzleNodeItemHV"] = RocketPair,
            ["PuzzleNodeItemLineArea"] = RocketAndBomb,
            ["PuzzleNodeItemAA"] = BombPair,
            ["PuzzleNodeItemAllAll"] = BallPair,
            ["PuzzleNodeItemCross"] = Plane,
            ["PuzzleNodeItemLineCross"] = () => PlaneWith("item-rocket-v", 1, (planes, merged, whirl) =>
                new QZ_GameNerraNodeItemMergedLineCross { items = planes, ShowImage = merged, MergeEffect = whirl, MergeDuration = Whirl }),
            ["PuzzleNodeItemAreaCross"] = () => PlaneWith("item-bomb", 1, (planes, merged, whirl) =>
                new QZ_GameNerraNodeItemMergedAreaCross { items = planes, ShowImage = merged, MergeEffect = whirl, MergeDuration = Whirl }),
            ["PuzzleNodeItemCrossCross"] = () => PlaneWith("plane-flying", 2, (planes, merged, whirl) =>
                new QZ_GameNerraNodeItemMergedCrossCross { items = planes, ShowImage = merged, MergeEffect = whirl, MergeDuration = Whirl }),
            ["PuzzleNodeItemSuperGun"] = Gun,
            // Its picture stands for a ball of any colour.
            ["PuzzleNodeItemAll"] = () => Ball("none"),
        };
        // Steps through the enum's values from None to Purple, so a colour placed after Purple
        // would get no template. The name keeps its capital and the sprite does not: Purple gives
        // "PuzzleNodeItemAllPurple" with "item-ball-purple".
        for (var value = NodeValue.None; value <= NodeValue.Purple; value++)
        {
            var colour = value.ToString();
            all["PuzzleNodeItemAll" + colour] = () => Ball(colour.ToLowerInvariant());
        }
        return all;
    }

    // Single items

    private static SceneObject Rocket()
    {
        var (lying, standing) = (Picture("H", "item-rocket-h"), Picture("V", "item-rocket-v"));
        var fade = new CanvasGroup();
        var root = Shape(new QZ_GameNerraNodeItemLine1 { H = lying, V = standing, _CanvasGroup = fade }, "item-rocket-v", lying, standing);
        // The fade goes on the node that holds the pictures, which is reached only after Shape has
        // put the view together.
        root.Get<QZ_GameNerraNode>()!.ScalingNode!.Components.Add(fade);
        return root;
    }

    /// <summary>Ducks, swells, trembles and is gone in the moment of its blast.</summary>
    private static SceneObject Bomb()
    {
        // Keys are parts of the blast time, so the clip follows when that changes. At 0.25 s the
        // bomb is flattest at 0.05 s, 1.2 wide and 0.8 high, and vanishes at 0.24 s, just before
        // PopDelay runs out.
        const float blast = ItemTimes.Bomb;
        var animator = new Animator
        {
            States =
            {
                Idle(),
                new Clip("Use", blast)
                    .ScaleX("ImageForAni", (0, 1), (0.2f * blast, 1.2f), (0.5f * blast, 1.3f), (blast, 1.75f))
                    .ScaleY("ImageForAni", (0, 1), (0.2f * blast, 0.8f), (0.5f * blast, 1.4f), (blast, 1.75f))
                    .Turn("ImageForAni", (0, 0), (0.3f * blast, 0), (0.5f * blast, 10), (0.7f * blast, -11), (0.88f * blast, 10), (blast, 0))
                    .Show("Heat", (0, true)).Fade("Heat", (0, 0), (0.3f * blast, 0), (blast, 0.9f))
                    .Show("ImageForAni", (0, true), (blast - 0.01f, false)),
            },
            Transitions = { new Transition(null, "Use") { When = "Use" } },
        };
        var root = Animated(new QZ_GameNerraNodeItemArea { _cachedAnimator = animator, PopDelay = blast }, animator, "item-bomb");
        // As a child of the picture the heat swells and turns with it, and vanishes when it is
        // hidden.
        root.Get<QZ_GameNerraNode>()!.ImageForAni!.Object.Children.Add(Heat());
        return root;
    }

    /// <summary>Winds up, and spins until it bursts.</summary>
    private static SceneObject Ball(string colour)
    {
        // "Use" ends at scale 1.3 after a full turn and "Spin" starts at 1.3 and angle 0, which
        // looks the same, so the change shows no jump. Keep these two keys equal when tuning
        // either clip.
        const float windUp = ItemTimes.BallWindUp, turn = 0.4f;
        var animator = new Animator
        {
            States =
            {
                Idle(),
                new Clip("Use", windUp)
                    .Scale("ImageForAni", (0, 1), (0.25f * windUp, 0.85f), (windUp, 1.3f))
                    .Turn("ImageForAni", (0, 0), (0.25f * windUp, 20), (0.6f * windUp, -90), (windUp, -360)),
                new Clip("Spin", turn, loop: true)
                    .Scale("ImageForAni", (0, 1.3f), (turn / 2, 1.38f), (turn, 1.3f)).Turn("ImageForAni", (0, 0), (turn, -360)),
            },
            Transitions = { new Transition(null, "Use") { When = "Use" }, new Transition("Use", "Spin") },
        };
        return Animated(new QZ_GameNerraNodeItemAll { _cachedAnimator = animator }, animator, "item-ball-" + colour);
    }

    /// <summary>Fills up and bursts; a gun is then left in its place.</summary>
    private static SceneObject Gun()
    {
        // The trembling ends at the burst, and the rest of the clip is the gun settling: from 1.45
        // at 0.3 s to 0.9 at 0.42 s and back to 1 at 0.75 s. Unlike the bomb's clip it hides
        // nothing, because the picture stays.
        const float burst = 0.3f;
        var animator = new Animator
        {
            States =
            {
                Idle(),
                new Clip("Use", 0.75f)
                    .Scale("ImageForAni", (0, 1), (0.08f, 0.85f), (0.2f, 1.35f), (burst, 1.45f), (burst + 0.12f, 0.9f), (0.6f, 1.05f), (0.75f, 1))
                    .Turn("ImageForAni", (0, 0), (0.12f, -12), (0.18f, 12), (0.24f, -12), (burst, 0)),
            },
            Transitions = { new Transition(null, "Use") { When = "Use" } },
        };
        return Animated(new QZ_GameNerraNodeItemSuperGun { _cachedAnimator = animator }, animator, "item-gun");
    }

    /// <summary>Hovers over its shadow.</summary>
    private static SceneObject Plane()
    {
        // At half a beat, 1.2 s, the plane is 5 points up and its shadow narrowest, at 0.85. There
        // is no "Use" state here: on take-off the hidden flying picture in items takes over.
        const float beat = 2.4f;
        var (plane, shadow) = (FlyingPlane(), Picture("Shadow", "item-plane-shadow"));
        var animator = new Animator
        {
            States =
            {
                new Clip("Idle", beat, loop: true)
                    .Y("ImageForAni", (0, 0), (beat / 2, 5), (beat, 0)).Turn("ImageForAni", (0, 0), (beat / 2, 3), (beat, 0))
                    .ScaleX("Shadow", (0, 1), (beat / 2, 0.85f), (beat, 1)),
            },
        };
        var view = new QZ_GameNerraNodeItemCross
        {
            items = [plane], Gust = PlaneEffectTemplates.GustName, _cachedAnimator = animator, ShadowImage = shadow.Image,
        };
        var root = Shape(view, "item-plane", plane);
        view.ScalingNode!.Components.Add(animator);
        view.ScalingNode.Children.Add(shadow);
        // Moved to the front of the children so that the plane is drawn over its shadow.
        shadow.SetAsFirst();
        return root;
    }

    /// <summary>As it is seen from its take-off on.</summary>
    private static SceneObject FlyingPlane()
    {
        var plane = Picture("Plane", "plane-flying");
        plane.Active = false;
        return plane;
    }

    // What two of them become

    /// <summary>Its missiles leave at once: a flash is all that is left of it.</summary>
    private static SceneObject RocketPair() => Show(
        new QZ_GameNerraNodeItemMergeHV(), new Clip("go", 0.15f).Scale("Flash", (0, 2.4f), (0.05f, 3.6f), (0.15f, 0)).Turn("Flash", (0, 0), (0.15f, 30)),
        "sparkle", Picture("Flash", "sparkle"));

    /// <summary>Rises; the lying rocket leaves first and the standing one after it.</summary>
    private static SceneObject RocketAndBomb()
    {
        // These come to 0.35, 0.6 and 0.78 s. Each rocket is hidden at the moment its missiles
        // appear, H at rows and V at columns, and the bomb shrinks away in the last 0.18 s.
        const float rows = ItemTimes.Rows + ItemTimes.Missiles, columns = ItemTimes.Columns + ItemTimes.Missiles, end = columns + 0.18f;
        (float, float)[] swell = [(0, 1), (Risen, 3.1f), ((Risen + rows) / 2, 2.8f), (rows, 3.1f), ((rows + columns) / 2, 2.8f), (columns, 3.1f)];
        // The order of the parts is the order of drawing: the rays lie at the back and the bomb in
        // front of both rockets.
        return Show(
            new QZ_GameNerraNodeItemMergeLineArea(),
            new Clip("go", end)
                .Scale("H", swell).Scale("V", swell)
                .Scale("Bomb", (0, 0.8f), (Risen, 1.8f), (rows, 1.5f), (columns, 2), (end, 0))
                .Turn("Bomb", (0, 0), (Risen, -8), (rows, 8), ((rows + columns) / 2, -9), (columns, 9), (end, 0))
                .Scale("Rays", (0, 0), (Risen, 1), (columns, 1.1f), (end, 0)).Turn("Rays", (0, 0), (end, 90))
                .Show("H", (0, true), (rows, false)).Show("V", (0, true), (columns, false)),
            "item-bomb", PairRays(), Picture("V", "item-rocket-v"), Picture("H", "item-rocket-h"), Picture("Bomb", "item-bomb"));
    }

    /// <summary>One bomb that rises at once and then heaves twice, heavier each time.</summary>
    private static SceneObject BombPair()
    {
        // The time after the rise is cut into four heaves of 0.13 s, with the scale going down to
        // 2.65, up to 3.25, down to 2.85 and up to 3.7 at the blast.
        const float blast = ItemTimes.TwoBombs, heave = (blast - Risen) / 4;
        var bomb = Picture("Bomb", "item-bomb");
        bomb.Children.Add(Heat());
        // The bomb shakes at every half heave, to alternating sides and wider each time: 4 degrees
        // at 0.245 s, -5 at 0.31 s, up to 10 at 0.635 s. The steps stop at 7, since the eighth
        // would fall on the blast, which has its own key. Bomb and rays vanish at the blast, 0.05
        // s before PopDelay and the clip end.
        return Show(
            new QZ_GameNerraNodeItemMergeAA { EffectDelay = blast, PopDelay = blast + 0.05f },
            new Clip("go", blast + 0.05f)
                .Scale("Bomb", (0, 1), (Risen, 3), (Risen + heave, 2.65f), (Risen + 2 * heave, 3.25f), (Risen + 3 * heave, 2.85f), (blast, 3.7f))
                .Turn("Bomb", [(0, 0), .. Enumerable.Range(1, 7).Select(i => (Risen + i * heave / 2, (3f + i) * (i % 2 * 2 - 1))), (blast, 0)])
                .Show("Heat", (0, true)).Fade("Heat", (0, 0), (Risen + heave, 0), (Risen + 2 * heave, 0.6f), (Risen + 3 * heave, 0.1f), (blast, 0.9f))
                .Show("Bomb", (0, true), (blast, false))
                .Scale("Rays", (0, 0), (Risen, 1), (blast, 1.35f)).Turn("Rays", (0, 0), (blast, 90)).Show("Rays", (0, true), (blast, false)),
            "item-bomb", PairRays(), bomb);
    }

    /// <summary>Two balls that circle each other faster and faster, and a wave that runs over the board with the pops.</summary>
    private static SceneObject BallPair()
    {
        // The wave leaves at 0.7 s and has 0.5 s to run; half, at 0.44 s, lies midway between the
        // rise and the wave.
        const float wave = ItemTimes.TwoBallsWave, end = ItemTimes.TwoBallsEnd, half = (Risen + wave) / 2, runs = end - wave;
        // The "Drawn" ring closes in on the balls twice, from scale 5 to 1.5 and again from 5 to
        // 0.8. It has faded to 0 at half + 0.01, the moment it is large again, so the jump back is
        // not seen.
        var clip = new Clip("go", end)
            .Turn("Pair", (0, 0), (Risen, -90), (half, -420), (wave, -1200), (end, -2200))
            .Scale("Pair", (0, 1), (Risen, 1.85f), (wave - 0.2f, 2), (wave - 0.05f, 1.2f), (wave + 0.1f, 2.3f), (end - 0.2f, 1.8f), (end, 0))
            .X("Pair/A", (0, 0), (Risen, -38), (wave - 0.2f, -42), (wave, -18), (wave + 0.15f, -40), (end, 0))
            .X("Pair/B", (0, 0), (Risen, 38), (wave - 0.2f, 42), (wave, 18), (wave + 0.15f, 40), (end, 0))
            .Scale("Rays", (0, 0), (Risen, 1), (wave, 0.7f), (wave + 0.15f, 1.6f), (end - 0.2f, 1.3f), (end, 0)).Turn("Rays", (0, 0), (end, 150))
            .Scale("Drawn", (0, 0), (Risen, 5), (half, 1.5f), (half + 0.01f, 5), (wave, 0.8f), (wave + 0.01f, 0))
            .Fade("Drawn", (0, 0), (Risen, 0), (half - 0.03f, 1), (half + 0.01f, 0), (wave, 1));
        // Ring2 follows 0.1 s behind Ring1 at the same speed. Both fade to nothing at the end, so
        // Ring2 is gone before its last scale key at 1.3 s.
        foreach (var (ring, start) in new[] { ("Ring1", wave), ("Ring2", wave + 0.1f) })
            clip.Scale(ring, (start, 0), (start + runs, 16)).Fade(ring, (start, 1), (start + runs / 2, 0.8f), (end, 0));
        // The names "Pair", "A" and "B" are the paths by which the clip's tracks find the balls.
        var pair = new SceneObject("Pair") { Children = { Picture("A", "item-ball-none"), Picture("B", "item-ball-none") } };
        return Show(
            new QZ_GameNerraNodeItemMergeAll { DelayToDie = end }, clip, "item-ball-none", PairRays(),
            Picture("Drawn", "ring", 136, Spark), Picture("Ring1", "ring", 136, Cream), Picture("Ring2", "ring", 136, Spark), pair);
    }

    /// <summary>The two whirl around each other, closer and faster, until the planes set off.</summary>
    private static SceneObject PlaneWith(string other, int count, Func<SceneObject[], SceneObject, SceneObject, QZ_GameNerraNodeItemCross> build)
    {
        // Made into an array at once, because the same planes go both under merged and into the
        // view's items; a lazy sequence would make new ones each time it is read. The count is 2
        // only when the partner is a plane too.
        SceneObject[] planes = [.. Enumerable.Range(0, count).Select(_ => FlyingPlane())];
        var merged = new SceneObject("Merged") { Children = { planes } };
        // Starts hidden and is handed to the view as its MergeEffect. The pair turns 70 degrees by
        // 0.18 s, 300 by 0.35 s and 720 by 0.5 s, while both pictures move from 44 points off the
        // middle back into it.
        var whirl = new SceneObject("Whirl")
        {
            Active = false,
            Components =
            {
                new ClipPlayer
                {
                    Clips =
                    {
                        new Clip("whirl", Whirl)
                            .Turn("Pair", (0, 0), (Risen, 70), (0.7f * Whirl, 300), (Whirl, 720))
                            .Scale("Pair", (0, 1), (Risen, 1.8f), (0.75f * Whirl, 1.9f), (Whirl, 1.1f))
                            .X("Pair/A", (0, 0), (Risen, -44), (0.75f * Whirl, -40), (Whirl, 0))
                            .X("Pair/B", (0, 0), (Risen, 44), (0.75f * Whirl, 40), (Whirl, 0))
                            .Scale("Rays", (0, 0), (Risen, 1), (Whirl, 1.1f)).Turn("Rays", (0, 0), (Whirl, 80)),
                    },
                },
            },
            Children =
            {
                PairRays(),
                new SceneObject("Pair") { Children = { Picture("A", "plane-flying"), Picture("B", other) } },
            },
        };
        // The callback only makes the view; merged and whirl become part of the scene here, so it
        // must store these same objects and not others.
        return Shape(build(planes, merged, whirl), "item-plane", merged, whirl);
    }

    // Parts

    private static Clip Idle() => new Clip("Idle", 2.4f, loop: true).Scale("ImageForAni", (0, 1), (1.2f, 1.04f), (2.4f, 1));

    /// <summary>
    /// The animator must be the one the view already holds as _cachedAnimator, since this call is
    /// what puts it into the scene.
    /// </summary>
    private static SceneObject Animated(QZ_GameNerraNodeItem view, Animator animator, string sprite)
    {
        var root = Shape(view, sprite);
        view.ScalingNode!.Components.Add(animator);
        return root;
    }

    /// <summary>An item of several parts that plays one clip from the moment in which it is made.</summary>
    private static SceneObject Show(QZ_GameNerraNodeItem view, Clip clip, string sprite, params SceneObject[] parts)
    {
        var root = Shape(view, sprite, parts);
        // The parts take the place of the item's own picture, which Shape makes from the sprite
        // all the same.
        view.ImageForAni!.Object.Active = false;
        view.ScalingNode!.Components.Add(new ClipPlayer { Clips = { clip } });
        return root;
    }

    private static SceneObject Shape(QZ_GameNerraNodeItem view, string sprite, params SceneObject[] parts)
    {
        var root = NodeTemplates.Shape(view, sprite, parts);
        // Every item gets a glow of its own, moved behind its other children. The view's Reset
        // hides it, and ResetIndicate shows it when a partner stands beside the item.
        view.MergingHint = PairGlow();
        view._presentationObj.Children.Add(view.MergingHint);
        view.MergingHint.SetAsFirst();
        return root;
    }

    /// <summary>Turns and beats behind an item that can be paired, in step with that of its neighbour.</summary>
    private static SceneObject PairGlow()
    {
        // Angle and scale depend on the clock alone, not on when the glow appeared, which keeps
        // neighbours in step. It turns 45 degrees a beat and so once in 8 beats, 7.2 s: at 3.6 s
        // it stands at -180. The scale runs from 0.92 at the start of a beat to 1.04 at its
        // middle.
        const float beat = 0.9f;
        var glow = Picture("MergingHint", "pair-glow", 150);
        return glow.With(new ByTheClock(time =>
        {
            glow.Angle = -45 * (time / beat % 8);
            glow.Scale = new Vector3(0.98f - 0.06f * MathF.Cos(MathF.Tau * time / beat));
        }));
    }

    /// <summary>Lights up on the round of a bomb.</summary>
    private static SceneObject Heat()
    {
        var heat = Picture("Heat", "disc", 86, Spark);
        heat.Position = new(-6, -8, 0);
        // Hidden until the clip's first key shows it, at an alpha of 0, from which it then lights
        // up.
        heat.Active = false;
        return heat;
    }

    private static SceneObject Glow(float alpha) => Picture("Glow", "glow", 190, Spark.WithAlpha(alpha));

    /// <summary>
    /// Gives square pictures, 112 points wide unless told otherwise. The class name in the call is
    /// needed, because this method hides the imported one of the same name.
    /// </summary>
    private static SceneObject Picture(string name, string sprite, float size = 112, Color? color = null) =>
        EffectParts.Picture(name, sprite, new(size), color);
}
