/*
 * Plays short scenes on small boards and checks the views in them, from tiles in their chutes to
 * merged items, robots, leaves and coins. Most tests go through Rig, which parses a level and lets
 * it settle; Place then puts a chosen node on cell (1, 1) and hands back its view. Step moves time
 * on by frames, so a test can look at a motion halfway. The last two tests run a whole level
 * instead.
 */
namespace Tests.Puzzle.View;

/// <summary>What the player sees of single nodes.</summary>
public sealed class NodeViewTests
{
    /// <summary>
    /// Rig puts this before each level text. The two limits of 0 keep CoinNut and CashNut from
    /// turning up among the refills.
    /// </summary>
    private const string Head = "moves 9\ncolours Blue 1\nlimit CoinNut 0\nlimit CashNut 0\n";

    [Theory]
    [InlineData("Up", ". g .\n. a .\n. a .\n. . .", "1 2")]
    [InlineData("Down", ". . .\n. a .\n. a .\n. g .", "1 2")]
    [InlineData("Left", ". . . .\ng a a .\n. . . .", "2 1")]
    [InlineData("Right", ". . . .\n. a a g\n. . . .", "2 1")]
    public void Tiles_are_seen_as_soon_as_they_are_on_the_board(string from, string grid, string size)
    {
        using var rig = Rig($"area 1 1 {size} : Blue 9\ncell a : *, dropPrioritys {from} High\ngrid\n{grid}");
        var cells = rig.Board.Blocks.Where(cell => cell.IsSceneBlock()).ToList();
        // Emptying the board makes new tiles come in from the side under test.
        cells.ForEach(rig.Remove);
        var seenInChute = 0;
        for (var frame = 0; frame < 40; frame++, rig.Step())
            foreach (var view in rig.Board.BoardView.Object.GetAllInChildren<QZ_GameNerraNode>())
            {
                var place = view.Object.WorldPosition;
                // Only a tile under a ClipArea is still in a chute; the others aren't clipped by
                // one and are passed over.
                if (view.Object.GetInParents<ClipArea>() is not { } chute)
                    continue;
                // The nearest cell tells where the tile is: if that cell isn't a scene block, the
                // tile is still off the board and must be hidden.
                var isOnBoard = rig.Board.Blocks.MinBy(cell => Vector3.Distance(cell.SceneBlock.Object.WorldPosition, place))!.IsSceneBlock();
                Assert.Equal(isOnBoard, chute.Visible.Contains(place.AsVector2()));
                // A tile in a chute must be bound for an entry cell, whose neighbour on the
                // incoming side is missing or generates.
                Assert.True(view.StayingBlock!.BlockInstance.GetCoordNeighbour(Enum.Parse<QZ_NerraScene.PuzzleDir>(from)) is null or { Generating: true });
                seenInChute += isOnBoard ? 1 : 0;
            }
        // Without this the test would also pass if no tile had been seen in a chute at all.
        Assert.True(seenInChute > 0);
    }

    [Theory]
    [InlineData(NodeType.MusicBox)]
    [InlineData(NodeType.ColoredCake)]
    public void More_hit_points_than_stages_harm_nothing(NodeType type)
    {
        using var rig = OneCell();
        var node = Place(rig, type, 5).NodeInstance!;
        // One hit takes the node from 5 to 4, and the view must cope with both numbers without a
        // fault.
        new Hit().On(rig.Cell(1, 1));
        rig.Step(5);
        Assert.Equal(4, node.HitPoint);
        Assert.Empty(rig.Faults);
    }

    [Theory]
    [InlineData(NodeType.Area3)]
    [InlineData(NodeType.Cross)]
    [InlineData(NodeType.SuperGun)]
    public void A_new_item_begins_to_move_when_it_has_sprung_up(NodeType type)
    {
        using var rig = OneCell();
        var view = Place(rig, type);
        var (animator, config) = (view.Object.GetInChildren<Animator>()!, QZ_SwitchConfiguration.Instance);
        var time = view.ShowAsMerge();
        Assert.Equal(config.MergeTimeFromStartToMax + config.MergeTimeFromMaxToOne + 0.1f, time, 3);
        // At 30 frames a second this stops just short of the returned time, and the three frames
        // after it go past the end.
        rig.Step((int)(time * 30) - 1);
        Assert.False(animator.Enabled);
        rig.Step(3);
        Assert.True(animator.Enabled);
    }

    [Theory]
    [InlineData(NodeType.Nut, 0.95f)]
    [InlineData(NodeType.Launcher, 1)]
    public void A_wrap_shrinks_all_but_a_launcher(NodeType type, float scale)
    {
        using var rig = OneCell();
        var view = Place(rig, type);
        view.PauseNodeIdleEffect(true);
        Assert.Equal(scale, view.ScalingNode!.Scale.X);
    }

    [Fact]
    public void A_robot_stays_in_its_place_while_it_pops()
    {
        using var rig = Rig("area 1 1 2 2 : Blue 9\ncell r : SubRobot 1, PreSetGroupID 1\ngrid\n. . . .\n. r r .\n. r r .\n. . . .");
        var cells = rig.Board.Blocks.Where(cell => cell.IsSceneBlock()).ToList();
        var figure = ((QZ_GameNerraNodeRobot)cells[0].StayingNode!.SceneNode!).Anim.Object;
        var place = figure.WorldPosition;
        // The figure stands for four cells, away from the centre of the first. This makes sure
        // that a slip back to that cell would be noticed below.
        Assert.NotEqual(cells[0].SceneBlock.Object.WorldPosition, place);
        cells.ForEach(cell => new Hit().On(cell));
        // Ends when the figure is hidden. The limit of 200 frames keeps a figure that never goes
        // from hanging the test.
        for (var frame = 0; figure.ActiveInTree; frame++, rig.Step())
            Assert.True(frame < 200 && Vector3.Distance(place, figure.WorldPosition) < 1e-3f, $"frame {frame}");
    }

    [Fact]
    public void A_leaf_hangs_over_the_nodes_until_its_vine_is_gone()
    {
        using var rig = Rig("area 1 1 1 1 : Blue 9\ncell v : SubVine 1, PreSetGroupID 1, VineId 11102\ngrid\n. . .\n. v .\n. . .");
        // The leaf is a child of this layer and not of the cell's own view, so it needs a check of
        // its own when the vine dies.
        var layer = rig.Board.BoardView.GetGridLayer("NodeUpperLayer")!;
        var leaf = Assert.Single(layer.Children, child => child.Name.StartsWith("Leaf2"));
        Assert.True(Vector3.Distance(rig.Cell(1, 1).SceneBlock.Object.WorldPosition, leaf.WorldPosition) < 1e-3f);
        new Hit().On(rig.Cell(1, 1));
        rig.Step(60);
        Assert.False(leaf.ActiveInTree);
    }

    [Fact]
    public void The_glove_marks_the_neighbours_of_its_cell()
    {
        using var rig = Rig("area 1 1 3 1 : Blue 9\ngrid\n. . . . .\n. * * * .\n. . . . .");
        var powers = QZ_NerraGameMain.QZ_NerraScene.PuzzleItemMag;
        powers.ShowExchangeGloveEffect(null, rig.Cell(2, 1));
        rig.Step(6);
        // The middle cell lies at x = 0, so its neighbours are at -1 and 1. Rounding takes out
        // small offsets, and the alpha test leaves out faint images.
        Assert.Equal([-1, 1], Marks().Where(mark => mark.Alpha > 0.5f).Select(mark => MathF.Round(mark.Object.WorldPosition.X)).Order());
        powers.HideExchangeGloveEffect(rig.Cell(2, 1));
        // No frame passes in between, so hiding must empty the layer at once.
        Assert.Empty(Marks());

        // Reads the layer anew on each call, so it serves both before and after hiding.
        List<Image> Marks() => rig.Board.BoardView.GetGridLayer("BlockUpperLayer")!.GetAllInChildren<Image>();
    }

    [Fact]
    public void The_icon_of_an_item_is_the_item()
    {
        using var rig = new LevelRig();
        rig.UntilIdle();
        Assert.Equal("item-plane", NodeTemplates.SpriteOf("Puzzle/PuzzleNodeItemCross")!.Name);
    }

    [Fact]
    public void Coins_report_their_arrival_after_their_panel_is_gone()
    {
        using var rig = new LevelRig();
        rig.UntilIdle();
        // The callback captures the counter, so it goes up with each arrival.
        var (panel, arrived) = (rig.Host.Scenes.Add(new SceneObject()), 0);
        QZ_GameNerraEffect.PlayCoinShower(VZ_CollectintDollarCoin.CoinId, panel, Vector3.Zero, Vector3.One, () => arrived++);
        rig.Step(2);
        panel.Destroy();
        rig.Step(40);
        // Each of the seven arrivals is still reported though the panel went after two frames, so
        // code that counts them can finish.
        Assert.Equal(7, arrived);
        Assert.Empty(rig.Faults);
    }

    private static BoardRig OneCell() => Rig("area 1 1 1 1 : Blue 9\ngrid\n. . .\n. * .\n. . .");

    private static BoardRig Rig(string text)
    {
        var rig = new BoardRig(Board.FallTests.Parse(Head + text));
        // Settling first keeps the level's opening motion out of the tests.
        rig.Rest();
        return rig;
    }

    private static QZ_GameNerraNode Place(BoardRig rig, NodeType type, int hitPoints = 1)
    {
        // The cake is placed with a colour, the other types with none.
        var key = new QZ_NodeKey { Prop = new(type, type == NodeType.ColoredCake ? NodeValue.Red : NodeValue.None) { HitPoint = hitPoints } };
        return rig.Cell(1, 1).ExecuteKey(key, true)!.SceneNode!;
    }
}
