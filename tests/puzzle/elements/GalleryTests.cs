/*
 * Plays each level file of the gallery twice in one LevelRig. Win takes a footprint of the host
 * before the first tap and then taps until the level ends. Equal footprints for both games mean
 * that the first left nothing behind. Levels reads the folder, so a new file there is tested
 * without a change here.
 */
using Content;

namespace Tests.Puzzle.Elements;

/// <summary>Each kind of obstacle has a level of its own. It can be won, and once more on the same pools.</summary>
public sealed class GalleryTests
{
    public static TheoryData<string> Levels =>
        [.. LevelContent.GalleryFiles(new ContentFolders(Path.Combine(Repository.Root, "content"), "")).Select(file => Path.GetFileNameWithoutExtension(file))];

    [Theory]
    [MemberData(nameof(Levels))]
    public void Is_won_twice_and_leaves_nothing_behind(string level)
    {
        using var rig = new LevelRig(2, File.ReadAllText(Path.Combine(Repository.Root, "content", "levels", "gallery", level + ".txt")));
        var first = Win(rig, level);
        QZ_GameLevelManager.Instance.SetLevelFromExtern("test", "", "", "");
        rig.UntilNextLevel();
        Assert.Equal(first, Win(rig, level));
    }

    private static LevelFootprint Win(LevelRig rig, string level)
    {
        rig.UntilIdle();
        rig.Step(30);
        // Tweens are set to zero to keep them out of the comparison.
        var start = LevelFootprint.Of(rig.Host) with { Tweens = 0 };
        for (var taps = 0; ; taps++)
        {
            // Counts rounds, with or without a tap, so a level that can no longer be won fails
            // here and does not hang.
            Assert.True(taps < 200, $"{level} goes on for ever. {rig.Describe()}");
            rig.Until(() => LevelRig.Game.State != GameState.Running || QZ_NerraGameMain.CanPlayerClick && LevelRig.Scene.IsInIdle());
            Assert.True(rig.Faults.Count == 0, $"{level}: {rig.Describe()}");
            if (LevelRig.Game.State != GameState.Running)
                break;
            // The board is idle at this point, so a lock still held would never be given back.
            foreach (var cell in LevelRig.Board.Blocks)
                Assert.True(LevelRig.Board.GetLockCount(cell.Index) == 0, $"{level}: {cell} is locked\n{rig.Describe()}");
            if (!rig.TapBest())
                rig.Step(30);
        }
        // The result is read only after the closing phases have run.
        rig.Until(() => LevelRig.Game.State is not (GameState.Ending or GameState.LastBonus));
        Assert.True(LevelRig.Game.Level.TrueForWin, $"{level} was lost. {rig.Describe()}");
        Assert.True(rig.Faults.Count == 0, $"{level}: {rig.Describe()}");
        return start;
    }
}
