using System.Text;
using Quarvel.UI;
using TamselFramework;

namespace Tests.Puzzle.Levels;

public sealed class LevelLoadingTests : IDisposable
{
    private readonly Files files = new();
    private readonly Host host;

    public LevelLoadingTests()
    {
        host = new Host(new HostOptions { Assets = files });
        files.Texts["assets/abbundlesource/puzzlelevel/xq_level1"] = """{"MoveStep":20}""";
        files.Texts["puzzlelevel/xq_level2"] = """{"MoveStep":22}""";
        files.Texts["assets/abbundlesource/puzzlelevel/fixture"] = """{"MoveStep":7,"LevelId":-1}""";
        files.Texts["puzzle/config/levelarrangedata"] = """{"Datas":[{"LevelName":"XQ_Level1"},{"LevelName":"XQ_Level2"}]}""";
    }

    private static QZ_GameLevelManager Levels => QZ_GameLevelManager.Instance;

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheLevelAfterTheClearedOneIsPlayed()
    {
        var level = new QZ_NerraGameLevel();
        level.InitCurrentLevel();
        Assert.Equal(("XQ_Level1", 1, 20, 20), (level.LevelRawData!.LevelName, level.Data!.LevelId, level.LeftStep, level.Data.LeftStep));
        Assert.Equal((5, true), (level.Data.BoostLimit, level.Data.UseCommonControl));

        QZ_GameLevelManager.IncreaseLevel(false);

        Assert.Equal("XQ_Level2", Levels.LoadCurrentLevel().LevelName);
        Assert.Equal("XQ_Level2", QZ_GameLevelManager.GetCurrentLevelString(false));
    }

    [Fact]
    public void ALevelOutsideTheBundlesComesFromTheShippedOnesAndIsReported()
    {
        var item = Levels.LoadLevel(2);

        Assert.Equal((22, 2), (item.LevelAsset!.MoveStep, item.LevelAsset.LevelId));
        Assert.Single(Reports());
    }

    [Fact]
    public void ALevelWithoutAnAssetIsSaidToBeUnplayable()
    {
        var level = new QZ_NerraGameLevel { LevelRawData = Levels.LoadLevel(3) };
        level.SetData();

        Assert.Null(level.Data);
        Assert.Equal(2, Reports().Count());
        Assert.Contains(host.Log.Lines, line => line.Text.Contains("XQ_Level3 has no asset"));
    }

    [Fact]
    public void ANamedLevelCountsAsNoProgress()
    {
        Levels.SetLevelFromExtern("fixture", "Try this", "", "");
        Assert.Equal(7, Levels.LoadCurrentLevel().LevelAsset!.MoveStep);
        Assert.True(QZ_GameLevelManager.IsUsingSpecialLevelTitle);

        QZ_GameLevelManager.ResetHiddenParam(retry: true);
        Assert.Equal(-1, QZ_GameLevelManager.CurrentLevel);
        QZ_GameLevelManager.IncreaseLevel(false);

        Assert.Equal(0, QZ_GameLevelManager.CurrentLevel);
    }

    [Fact]
    public void OnlyLevelsOfTheListCanBeChosen()
    {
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

        level.AddLimitCounter(QZ_GameMain.LimitType.Move, -5, false);
        level.AddLimitCounter(QZ_GameMain.LimitType.Move, 2, true);

        Assert.Equal((26, 26, 5, 0), (level.LeftStep, shown, level.AddedStep, level.CostStep));
    }

    private IEnumerable<LogLine> Reports() => host.Log.Lines.Where(line => line.Text.StartsWith("LoadLevelException"));

    private sealed class Files : AssetSource
    {
        public readonly Dictionary<string, string> Texts = [];

        public override byte[]? Bytes(string path) => Texts.TryGetValue(path, out var text) ? Encoding.UTF8.GetBytes(text) : null;
    }
}
