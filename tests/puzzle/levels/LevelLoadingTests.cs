/*
 * Runs the level manager against a temporary folder of packed content, from finding a level's
 * asset to counting its moves. The constructor writes the level files and the list of levels,
 * bundles them, starts a host over the packed folder and steps it until the download has ended, so
 * a test begins with the bundles at hand. The tests then reach the manager through its static
 * instance and read its reports from the host's log.
 */
using Content;
using Quarvel.UI;
using TamselFramework;

namespace Tests.Puzzle.Levels;

public sealed class LevelLoadingTests : IDisposable
{
    private readonly ContentFolders packed = new("", Directory.CreateTempSubdirectory().FullName);
    private readonly Host host;

    /// <summary>Level 1 and a named one lie in a bundle, level 2 only ships with the game.</summary>
    public LevelLoadingTests()
    {
        packed.Write("assets/abbundlesource/PuzzleLevel/XQ_Level1", """{"MoveStep":20}""");
        packed.Write("assets/abbundlesource/PuzzleLevel/fixture", """{"MoveStep":7,"LevelId":-1}""");
        packed.Write("PuzzleLevel/XQ_Level2", """{"MoveStep":22}""");
        // The list ends at level 2, so 3 is the first number beyond it: it can't be chosen, and
        // loading it finds no asset.
        packed.Write("Puzzle/Config/LevelArrangeData", """{"Datas":[{"LevelName":"XQ_Level1"},{"LevelName":"XQ_Level2"}]}""");
        Bundles.Write(packed);

        host = new Host(new HostOptions { Assets = new PackedFiles(packed.Packed) });
        // The download needs the host's frames to get on, so the loop steps 1/30 of a second at a
        // time until it is over.
        VZ_GameAssetManager.Instance.StartDownloading();
        while (!VZ_GameAssetManager.Instance.IsDownloadEnd())
            host.Step(1 / 30f);
    }

    private static QZ_GameLevelManager Levels => QZ_GameLevelManager.Instance;

    public void Dispose()
    {
        // The host works on the packed folder, so it is shut down before the folder is deleted.
        host.Dispose();
        Directory.Delete(packed.Packed, recursive: true);
    }

    [Fact]
    public void TheLevelAfterTheClearedOneIsPlayed()
    {
        var level = new QZ_NerraGameLevel();
        level.InitCurrentLevel();
        // The json of level 1 holds just MoveStep, so its name and id are filled in on loading,
        // while the 20 reaches both the running count and the data.
        Assert.Equal(("XQ_Level1", 1, 20, 20), (level.LevelRawData!.LevelName, level.Data!.LevelId, level.LeftStep, level.Data.LeftStep));
        Assert.Equal(("XQ_Level1", 5, true), (level.Data.name, level.Data.BoostLimit, level.Data.UseCommonControl));
        Assert.Empty(Reports());

        QZ_GameLevelManager.IncreaseLevel(false);

        Assert.Equal("XQ_Level2", Levels.LoadCurrentLevel().LevelName);
        Assert.Equal("XQ_Level2", QZ_GameLevelManager.GetCurrentLevelString(false));
    }

    [Fact]
    public void ALevelOutsideTheBundlesComesFromTheShippedOnesAndIsReported()
    {
        var item = Levels.LoadLevel(2);

        // The id 2 comes from the number asked for, as the file has none.
        Assert.Equal((22, 2), (item.LevelAsset!.MoveStep, item.LevelAsset.LevelId));
        Assert.Single(Reports());
    }

    [Fact]
    public void ALevelWithoutAnAssetIsSaidToBeUnplayable()
    {
        var level = new QZ_NerraGameLevel { LevelRawData = Levels.LoadLevel(3) };
        level.SetData();

        Assert.Null(level.Data);
        // One report more than for level 2, whose shipped file was found.
        Assert.Equal(2, Reports().Count());
        Assert.Contains(host.Log.Lines, line => line.Text.Contains("XQ_Level3 has no asset"));
    }

    [Fact]
    public void ANamedLevelCountsAsNoProgress()
    {
        Levels.SetLevelFromExtern("fixture", "Try this", "", "");
        Assert.Equal(7, Levels.LoadCurrentLevel().LevelAsset!.MoveStep);
        Assert.True(QZ_GameLevelManager.IsUsingSpecialLevelTitle);

        // After a reset for a retry the number reads -1, like the LevelId in the json of fixture.
        // Clearing the level then gives 0, so no level of the list counts as passed.
        QZ_GameLevelManager.ResetHiddenParam(retry: true);
        Assert.Equal(-1, QZ_GameLevelManager.CurrentLevel);
        QZ_GameLevelManager.IncreaseLevel(false);

        Assert.Equal(0, QZ_GameLevelManager.CurrentLevel);
    }

    [Fact]
    public void OnlyLevelsOfTheListCanBeChosen()
    {
        // Numbers begin at 1, and the list has two levels: 0 and 3 lie just outside.
        Assert.False(QZ_GameLevelManager.SetFixedCurrentLevel(0, false));
        Assert.False(QZ_GameLevelManager.SetFixedCurrentLevel(3, false));
        Assert.True(QZ_GameLevelManager.SetFixedCurrentLevel(2, false));
        Assert.Equal(2, QZ_GameLevelManager.CurrentLevel);
    }

    [Fact]
    public void TheEntryReplacesAndShiftsTheMovesAndAddedOnesCountApart()
    {
        var shown = 0;
        void OnStep(QZ_NerraHUD.OnStepChangedEvent step) => shown = step.LeftStep;
        MarloEventManager.Instance.AddListener<QZ_NerraHUD.OnStepChangedEvent>(OnStep);
        var item = Levels.LoadLevel(1);
        item.StepOffset = 3;
        var level = new QZ_NerraGameLevel { LevelRawData = item };
        level.SetData();
        Assert.Equal(23, level.LeftStep);

        // The counter takes moves away, so -5 gives five and 2 uses two: 20 + 3 from the entry, +
        // 5 - 2 = 26. The five are also kept in AddedStep, while the two used with true leave
        // CostStep at 0.
        level.AddLimitCounter(QZ_GameMain.LimitType.Move, -5, false);
        level.AddLimitCounter(QZ_GameMain.LimitType.Move, 2, true);

        Assert.Equal((26, 26, 5, 0), (level.LeftStep, shown, level.AddedStep, level.CostStep));
    }

    /// <summary>
    /// The query reads the log anew whenever it is enumerated, so a test sees the reports up to
    /// that moment.
    /// </summary>
    private IEnumerable<LogLine> Reports() => host.Log.Lines.Where(line => line.Text.StartsWith("LoadLevelException"));
}
