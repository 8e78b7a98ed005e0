/*
 * Checks what a player gets from boosts chosen before a level and from the video offer when the
 * moves run out. Each test builds its own rig from a level text, sets the boosts or the ad script
 * before play starts, and compares item counts, moves and open views afterwards. The video tests
 * cut the 99 moves of Rest.Open to 1, so that a single play brings up the offer.
 */
using StandIns;

namespace Tests.Puzzle.Items;

public sealed class BoostTests
{
    private const string TwoTiles = """
        # Narrow: room for two boosts
        moves 1
        colours Red 50, Blue 50
        area 1 1 2 2 : Red 90
        cell w : LockedNone 3
        grid
        . . . .
        . w w .
        . R R .
        . . . .
        """;

    [Fact]
    public void Only_boosts_that_find_a_tile_are_paid()
    {
        using var rig = new LevelRig(text: TwoTiles);
        var items = VZ_UserItemManager.Instance;
        foreach (var id in (int[])[501, 502, 503])
            items.AddItem(id, 5);
        QZ_NerraBoostManager.sBoost = 7;
        rig.UntilIdle();
        // The two red tiles take two boosts: 501 and 502 fall from 5 to 4, while 503 finds no tile
        // and stays at 5. The choice is back to 0 although one boost was not placed.
        Assert.Equal(
            (4, 4, 5, 0, true),
            (items.GetCount(501), items.GetCount(502), items.GetCount(503), QZ_NerraBoostManager.sBoost, LevelRig.Game.HasUsedBoost));
        var placed = LevelRig.Board.Blocks.Select(cell => cell.StayingNode).Where(node => node != null && node.IsItemNode())
            .Select(node => node!.Type).Order().ToList();
        Assert.Equal(2, placed.Count);
        // The sort by type puts the rocket before the bomb, whichever tile each landed on.
        Assert.True(placed[0] is NodeType.H1 or NodeType.V1 && placed[1] == NodeType.Area3);
        Assert.Empty(rig.Faults);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_video_brings_moves_and_the_items_of_the_offer(float adTakes)
    {
        using var rig = new LevelRig(text: Rest.Open.Replace("moves 99", "moves 1"), hasOutside: true);
        rig.World.Ads.Script(AdEnding.Reward, adTakes);
        VZ_UserStatusManager.Instance.SetPlusStepLevel(1);
        rig.Play();
        rig.Until(() => VZ_UIManager.Instance.Find<VZ_UIPlusStepView>() != null);
        var view = VZ_UIManager.Instance.Find<VZ_UIPlusStepView>()!;
        Assert.Equal(2, view.AddItemList.Count(slot => slot.Object.Active));
        rig.Step(30);
        var items = CountItems();
        view.WatchAd();
        rig.UntilIdle();
        rig.Step(60);
        Assert.Equal((5, 2), (LevelRig.Game.Level.LeftStep, VZ_UserStatusManager.Instance.GetPlusStepLevel()));
        Assert.Equal(items + 2, CountItems());
        Assert.Null(VZ_UIManager.Instance.Find<VZ_UIFailView>());
        // One of the five moves is spent here to show that play goes on: 5 becomes 4.
        Assert.True(rig.TapBest());
        Assert.Equal(4, LevelRig.Game.Level.LeftStep);
        Assert.Empty(rig.Faults);
    }

    private static int CountItems() => LevelRig.Board.Blocks.Count(cell => cell.StayingNode?.IsItemNode() ?? false);

    [Fact]
    public void A_failed_video_leaves_the_offer_open()
    {
        using var rig = new LevelRig(text: Rest.Open.Replace("moves 99", "moves 1"), hasOutside: true);
        rig.World.Ads.Script(AdEnding.Close, 0);
        rig.Play();
        rig.Until(() => VZ_UIManager.Instance.Find<VZ_UIPlusStepView>() != null);
        var view = VZ_UIManager.Instance.Find<VZ_UIPlusStepView>()!;
        view.WatchAd();
        rig.Pass(0.5f);
        // The view has to stay usable after the ad was closed, since Refuse answers it next and is
        // counted as one leave.
        Assert.All(view.buttons!, button => Assert.True(button!.Enabled));
        rig.Refuse();
        Assert.Equal(1, VZ_UserStatusManager.Instance.GetPlusStepLeaveTimes());
    }
}
