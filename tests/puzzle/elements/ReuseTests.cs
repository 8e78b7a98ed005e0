/*
 * Checks that a pooled view of a board element carries nothing over from one use to the next. The
 * test writes the look of a fresh view down as text, pops the view, returns it to PoolManager, has
 * the factory lend the same instance again, binds it to the element's state and compares the new
 * text with the first. ViewOn and Bind both look for the element on the block and then on the node
 * that stays there, so either kind of owner works.
 */
using System.Text;

namespace Tests.Puzzle.Elements;

/// <summary>Pools outlive levels: a view that has been used up shows the same as a fresh one when it is lent again.</summary>
public sealed class ReuseTests
{
    /// <summary>
    /// The second value must be the exact name of a PopableElementType member, because Enum.Parse
    /// is case sensitive and throws on an unknown name.
    /// </summary>
    public static TheoryData<string, string> Kinds => new()
    {
        { "* + Ice 2", "Ice" }, { "* + Jelly 4", "Jelly" }, { "* + Chain 2", "Chain" }, { "* + Chain2 2", "Chain2" }, { "* + Brick 2", "Brick" },
        { "* + SpreadingIce 1", "SpreadingIce" }, { "* + WallPaper 1", "WallPaper" }, { "* + JigsawBoard 1, JigsawGroupId 1", "JigsawBoard" },
        { "* + WaterDrop2 1", "WaterDrop2" }, { "Normal Red + WaterDrop 1", "WaterDrop" }, { "Normal Red 3 + FoodBag 2", "FoodBag" },
    };

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_used_view_equals_a_fresh_one(string cell, string kind)
    {
        using var rig = LayerTests.Rig($"cell x : {cell}", "x");
        var type = Enum.Parse<PopableElementType>(kind);
        var block = rig.Cell(1, 1);
        rig.Step(30);
        var view = ViewOn(block, type);
        // Taken once, before the first pop, so the second round is also compared with the unused
        // state and not with the result of the first.
        var fresh = Show(view.Object);

        // Once to its end, and once left in the middle.
        foreach (var frames in new[] { 90, 4 })
        {
            if (view is QZ_GameStateWallPaperSkeletal paper)
                paper.SweepDir = QZ_NerraScene.PuzzleDir.Right;
            view.Pop(view is QZ_GameStateWallPaperSkeletal ? (int)QZ_NerraScene.PuzzleDir.Right : 0, null);
            // The pop may have taken the board out of the tree already, and then it gets no image.
            if (view is QZ_GameStateJigsawBoard board && board.Object.ActiveInTree)
                board.UpdateImage(new Vector3(3, 3, 0), NodeValue.Red, () => { });
            // After the long round the view may have gone back to the pool by itself, so Despawn
            // is called just for one that is still in the tree.
            rig.Step(frames);
            if (view.Object.ActiveInTree)
                PoolManager.Despawn(view.Object);

            view = LendAgain(view, type);
            Bind(block, type, view);
            rig.Step(3);
            Assert.Equal(fresh, Show(view.Object));
        }
    }

    private static QZ_GameNerraState ViewOn(QZ_NerraBlockInstance block, PopableElementType type) =>
        ((QZ_NerraState)(block.PuzzleStatuses.Find(type) is QZ_NerraState state ? state : block.StayingNode!.PuzzleStatuses.Find(type)!)).SceneState!;

    /// <summary>The pool may lend others first.</summary>
    private static QZ_GameNerraState LendAgain(QZ_GameNerraState used, PopableElementType type)
    {
        // Views that come out ahead of the wanted one stay lent, so each try reaches further into
        // the pool. Without the same instance the comparison would prove nothing, hence the
        // exception after ten tries.
        for (var i = 0; i < 10; i++)
            if (PopableStatusFactory.CreateGamePopable(type, NodeValue.None) == used)
                return used;
        throw new InvalidOperationException($"The pool keeps {used.Name}.");
    }

    private static void Bind(QZ_NerraBlockInstance block, PopableElementType type, QZ_GameNerraState view)
    {
        if (block.PuzzleStatuses.Find(type) is QZ_BlockNerraState state)
            state.InitGameState(view, block, false);
        else
            ((QZ_NodeNerraState)block.StayingNode!.PuzzleStatuses.Find(type)!).InitGameState(view, block.StayingNode, 0);
    }

    private static string Show(SceneObject obj)
    {
        // Numbers are cut to two decimals so that tiny float differences do not count. The root's
        // name is left out, while children are listed by name and indented by depth.
        var text = new StringBuilder();
        Add(obj, "");
        return text.ToString();

        void Add(SceneObject part, string indent)
        {
            // Bubbles wander.
            var place = part.Parent?.Get<QZ_GameStateSpreadingIce>() != null ? "" : $"{Round(part.Position)}";
            text.Append($"{indent}{(indent == "" ? "" : part.Name)} {part.Active} {place} {Round(part.Rotation)} {Round(part.Scale)}");
            // An empty place marks a direct child of a spreading ice, whose image is skipped
            // together with its position.
            if (part.Get<Image>() is { } image && place != "")
                text.Append($" {image.Sprite?.Name} {image.Enabled} {image.Alpha:0.00} {image.FillAmount:0.00}");
            if (part.Get<SpriteRenderer>() is { } renderer)
                text.Append($" {renderer.Sprite?.Name} {renderer.Alpha:0.00} {renderer.Order}");
            // What an inactive part's skeleton last played is not compared.
            if (part.Active && part.Get<Skeleton>() is { } skeleton)
                text.Append($" {skeleton.Current} {skeleton.Alpha:0.00} {skeleton.Order}");
            text.AppendLine();
            foreach (var child in part.Children)
                Add(child, indent + "  ");
        }

        static Vector3 Round(Vector3 value) => new(MathF.Round(value.X, 2), MathF.Round(value.Y, 2), MathF.Round(value.Z, 2));
    }
}
