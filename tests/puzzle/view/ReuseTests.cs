/*
 * Checks that pooled node views carry no traces of earlier use. Look writes the state of a view
 * and its children as text; the view is then disturbed and released, and views handed out later
 * must give the same text. Nodes that can stand on one cell are placed through the kinds table,
 * while parts of groups are spawned from the pool by template. Use imitates motions that were cut
 * off halfway.
 */
namespace Tests.Puzzle.View;

public sealed class ReuseTests
{
    /// <summary>
    /// A kind added here must be able to stand alone on a single cell, or Place fails and names it.
    /// Paint is listed with and without a colour, so both looks are checked.
    /// </summary>
    private static readonly (NodeType Type, NodeValue Value, int HitPoint)[] kinds =
    [
        (NodeType.Normal, NodeValue.Red, 1), (NodeType.Gift, NodeValue.Blue, 1), (NodeType.DiscolorBall, NodeValue.Green, 1),
        (NodeType.JigsawPiece, NodeValue.Cyan, 1), (NodeType.DropCollect, NodeValue.None, 1), (NodeType.LockedNone, NodeValue.None, 3),
        (NodeType.LockedNoneEmpty, NodeValue.None, 2), (NodeType.LockedNoneBrick, NodeValue.None, 3), (NodeType.PropBlocker, NodeValue.None, 1),
        (NodeType.SafeBox, NodeValue.None, 2), (NodeType.ColoredCake, NodeValue.Red, 2), (NodeType.Foam, NodeValue.None, 1),
        (NodeType.HardFoam, NodeValue.None, 2), (NodeType.MusicBoxEmpty, NodeValue.None, 3),
        (NodeType.H1, NodeValue.None, 1), (NodeType.Area3, NodeValue.None, 1), (NodeType.All, NodeValue.Red, 1), (NodeType.Cross, NodeValue.None, 1),
        (NodeType.Merged_Area5, NodeValue.None, 1), (NodeType.Merged_HV1, NodeValue.None, 1), (NodeType.Merged_All_All, NodeValue.None, 1),
        (NodeType.Nut, NodeValue.None, 3), (NodeType.CoinNut, NodeValue.None, 2), (NodeType.DogRock, NodeValue.None, 2),
        (NodeType.SurpriseBox, NodeValue.None, 2), (NodeType.Jupiter, NodeValue.None, 2), (NodeType.Cracker, NodeValue.None, 3),
        (NodeType.Launcher, NodeValue.None, 2), (NodeType.MusicBox, NodeValue.None, 2), (NodeType.MusicDrum, NodeValue.None, 2),
        (NodeType.Paint, NodeValue.None, 1), (NodeType.Paint, NodeValue.Blue, 1), (NodeType.PCornPiece, NodeValue.None, 1),
    ];

    /// <summary>A used view, handed out again, looks like a new one.</summary>
    [Fact]
    public void Used_views_look_like_new_ones()
    {
        using var rig = new BoardRig(Board.FallTests.Parse("moves 9\ncolours Blue 1, Red 1\narea 1 1 1 1 : Blue 9\ngrid\n. . .\n. * .\n. . ."));
        var cell = rig.Cell(1, 1);
        foreach (var kind in kinds)
        {
            // Taken before this kind is disturbed, so it is the measure for the later looks.
            var fresh = Place(kind);
            var view = cell.StayingNode!.SceneNode!;
            view.SetWrappedSize(true);
            view.ShowAsMerge();
            view.DoFadeOut(() => { });
            view.DoDither(QZ_NerraScene.PuzzleDir.Down, null);
            // Two frames start the merge, fade and dither but leave them unfinished, so the
            // release has to cut them off.
            rig.Step(2);
            Use(view.Object);
            cell.StayingNode.Die();
            rig.Step();

            // Both clones of the pool have been used up by then.
            var again = Enumerable.Range(0, 4).Select(_ => Place(kind)).ToList();
            // ToList has already placed all four, one after the other on the same cell. Comparing
            // each one finds a used view wherever it comes up.
            Assert.All(again, look => Assert.Equal(fresh, look));
            // Clears the cell before the next kind is placed.
            cell.StayingNode.Die();
        }

        string Place((NodeType Type, NodeValue Value, int HitPoint) kind)
        {
            cell.ExecuteKey(new QZ_NodeKey { Prop = new(kind.Type, kind.Value) { HitPoint = kind.HitPoint } }, true);
            Assert.True(cell.StayingNode?.SceneNode is not null, $"no {kind}");
            return Look(cell.StayingNode.SceneNode.Object);
        }
    }

    /// <summary>Those that stand on no cell of their own, or only in a group.</summary>
    [Theory]
    [InlineData("PuzzleNodeSnowMan")]
    [InlineData("PuzzleNodeBoulder")]
    [InlineData("PuzzleNodePCornBox")]
    [InlineData("PuzzleNodeRobot")]
    [InlineData("PuzzleNodeVine")]
    [InlineData("PuzzleNodeColorRocket")]
    public void Used_parts_of_groups_look_like_new_ones(string template)
    {
        using var rig = new BoardRig(Board.FallTests.Parse("moves 9\ncolours Blue 1, Red 1\narea 1 1 1 1 : Blue 9\ngrid\n. . .\n. * .\n. . ."));
        var fresh = Take(out var view);
        view.SetWrappedSize(true);
        Use(view.Object);
        rig.Step(2);
        view.Unload();
        // Gives whatever still runs on the released view time to end, so that a late change to it
        // would show below.
        rig.Step(40);

        // None of the four is unloaded, so they are four different views and the pool can't answer
        // with the same one each time.
        Assert.All(Enumerable.Range(0, 4), _ => Assert.Equal(fresh, Take(out var _)));

        string Take(out QZ_GameNerraNode view)
        {
            view = PoolManager.Spawn(template)!.Get<QZ_GameNerraNode>()!;
            view.Object.SetParent(rig.Cell(1, 1).SceneBlock.Object);
            // The look is taken after Reset, so it is spawning and Reset together that must
            // restore the view.
            view.Reset();
            return Look(view.Object);
        }
    }

    /// <summary>What motions leave behind when they are cut off.</summary>
    private static void Use(SceneObject root)
    {
        // Root, presentation object and image are each disturbed, because a reset of one doesn't
        // undo the others. Look records each of these properties, so a value left behind makes the
        // texts differ.
        root.Angle = 20;
        root.Scale = new Vector3(0.5f);
        var view = root.Get<QZ_GameNerraNode>()!;
        view.PresentationObj.Scale = new Vector3(0.3f);
        view.PresentationObj.Position = new Vector3(5, 5, 0);
        view.PresentationObj.Active = false;
        view.ImageForAni!.Object.Scale = new Vector3(2);
        view.ImageForAni.Alpha = 0.2f;
    }

    /// <summary>
    /// Goes down the tree and writes the children in order, so a missing, added or reordered child
    /// changes the text too. An object with ByTheClock gives just its active flag, and its children
    /// are left out.
    /// </summary>
    private static string Look(SceneObject obj)
    {
        // Its pose follows the clock, not its use.
        if (obj.Get<ByTheClock>() != null)
            return $"{obj.Active}";
        var image = obj.Get<Image>();
        // A component that is absent writes nothing between the spaces, so gaining or losing one
        // shows as well. The sprite isn't part of the text, so a wrong picture alone goes
        // unnoticed here.
        var own = $"{obj.Position} {obj.Rotation} {obj.Scale} {obj.Pivot} {obj.Active} {image?.Color} {image?.Enabled} {obj.Get<CanvasGroup>()?.Alpha}";
        return own + string.Concat(Enumerable.Range(0, obj.ChildCount).Select(i => "\n" + Look(obj.Child(i))));
    }
}
