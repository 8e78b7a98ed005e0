/*
 * Checks the bonus show after a win, in which leftover items go off and leftover moves turn into
 * points. xUnit builds the class for each test, so each gets its own rig, brought to rest in the
 * constructor and disposed at the end. Start places items and enters the bonus state directly; one
 * test runs the step routine by itself instead.
 */
using static NodeType;

namespace Tests.Puzzle.Items;

public sealed class BonusTests : IDisposable
{
    private readonly LevelRig rig = new(text: Rest.Open);

    public BonusTests() => rig.UntilIdle();

    private static bool HasItems => LevelRig.Board.Blocks.Any(cell => cell.StayingNode?.IsItemNode() ?? false);

    private static bool HasLogo => Host.Current.Scenes.FindObject("XQ_GlimvaleBlast(Clone)") != null;

    public void Dispose() => rig.Dispose();

    [Fact]
    public void The_fireworks_wait_for_the_last_item()
    {
        Start(H1, V1, V1Plus, Area3, Cross, All, SuperGun);
        rig.Until(() => HasLogo);
        Assert.False(HasItems || QZ_PlaneUtility.IsPlaneFlying || !LevelRig.Scene.IsSceneIdle(), rig.Describe());
        rig.Until(() => LevelRig.Game.State == GameState.GameOver);
        Assert.Empty(rig.Faults);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(50)]
    [InlineData(110)]
    public void A_tap_cuts_it_short_and_the_next_level_is_untouched(int frames)
    {
        Start(H1, Area3, Cross, All, SuperGun);
        LevelRig.Game.SetMoveStep(4);
        var score = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.Score;
        rig.Step(frames);
        rig.Host.Input.Tap(new Vector2(540, 960));
        rig.Step(3);
        Assert.Equal((GameState.GameOver, false), (LevelRig.Game.State, HasLogo));
        // The four moves alone give 4 times LastBonusStepGuess; the strict comparison asks for
        // further points on top.
        Assert.True(QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.Score > score + 4 * QZ_EliminateConfiguration.Instance.LastBonusStepGuess);
        Rest.PlayNextLevel(rig);
    }

    [Fact]
    public void The_last_moves_are_used_up_on_a_single_tile()
    {
        // The first cell alone keeps its tile, so two moves must share one place and the routine
        // still has to get down to 0.
        foreach (var cell in LevelRig.Board.GetActiveNormalBlocks().Skip(1))
            Gallery.ItemsScene.Put(cell, H1);
        LevelRig.Game.SetMoveStep(2);
        QZ_GameMain.Instance!.StartRoutine(QZ_LastBonusHelper.ChangeStepToCoin(LevelRig.Board));
        rig.Until(() => LevelRig.Game.Level.LeftStep == 0);
    }

    [Fact]
    public void Planes_that_are_still_due_at_a_skip_fly_unseen()
    {
        Start(Cross, Cross, Cross, Cross, Cross, Cross);
        QZ_GameLevelManager.ResetHiddenParam(retry: false);
        LevelRig.Game.Level.EndGame(true);
        rig.Until(() => QZ_PlaneUtility.IsPlaneFlying);
        QZ_LastBonusHelper.ForceSkip();
        rig.Pass(3);
        Assert.Empty(rig.Faults);
    }

    private void Start(params NodeType[] items)
    {
        // Column 1 + i and row 1 + (3i mod 7) give (1,1), (2,4), (3,7), (4,3) and so on, so up to
        // seven items share neither a row nor a column.
        for (var i = 0; i < items.Length; i++)
            Gallery.ItemsScene.Put(LevelRig.Board.GetBlock(1 + i, 1 + i * 3 % 7)!, items[i]);
        rig.Step(2);
        LevelRig.Game.SetMoveStep(0);
        LevelRig.Game.TransitionTo(GameState.LastBonus);
    }
}
