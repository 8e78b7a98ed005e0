using Quarvel.UI;
using TamselFramework;

/// <summary>The level being played: its data, its moves, what it has earned and how it ended.</summary>
public sealed class QZ_NerraGameLevel
{
    public int PlayerRoundCounter;
    private int gameScore;
    private int endScore;
    private QZ_GameData? _Data;
    private bool mTrueForWin;

    /// <summary>The item sets that the first board chose, as codes.</summary>
    public string CommonPreset = "";
    public string LevelPreset = "";

    /// <summary>The level asset, or none when it could not be loaded. Then the level must not be started.</summary>
    public QZ_GameData? Data => _Data;

    public QZ_LevelArrangeData.LevelArrangeItem? LevelRawData { get; set; }
    public int LeftStep { get; set; }

    /// <summary>Moves spent.</summary>
    public int CostStep { get; set; }

    /// <summary>Moves bought or granted.</summary>
    public int AddedStep { get; set; }

    public int CollectGold { get; set; }
    public int CollectDollar { get; set; }
    public bool TrueForWin => mTrueForWin;
    public int GameScore => gameScore;

    public void InitCurrentLevel()
    {
        LevelRawData = QZ_GameLevelManager.Instance.LoadCurrentLevel();
        SetData();
    }

    public void InitFixedCurrentLevel()
    {
        LevelRawData = QZ_GameLevelManager.Instance.LoadLevel(QZ_GameLevelManager.FixedCurrentLevel);
        SetData();
    }

    /// <summary>Takes the moves and the rules from the level's entry, and those it leaves open from its asset.</summary>
    public void SetData()
    {
        var entry = LevelRawData;
        _Data = entry?.LevelAsset;
        if (entry == null || _Data == null)
        {
            GameDebug.LogError($"[QZ_NerraGameLevel] The level {entry?.LevelName} has no asset and can't be played.");
            return;
        }

        LeftStep = (entry.MoveStep > 0 ? entry.MoveStep : _Data.MoveStep) + entry.StepOffset;
        _Data.LeftStep = LeftStep;
        _Data.UseCommonControl = entry.UseCommonControl;
        _Data.BoostLimit = entry.BoostLimit;
        if (QZ_GameMain.Instance is { Force99Move: true })
            LeftStep = 99;
    }

    public void AddScore(int addScore) => gameScore += addScore;

    /// <summary>Moves one move's share of what is left to hand out into the score.</summary>
    public int GetStepEndScore(int move)
    {
        var share = endScore / Math.Max(move, 1);
        gameScore += share;
        endScore -= share;
        return share;
    }

    public void EndGame(bool b)
    {
        mTrueForWin = b;
        QZ_NerraGameMain.Instance.EndGame();
    }

    public int GetLimitCounter() => LeftStep;

    public bool ReachLimit() => LeftStep <= 0;

    /// <summary>Spends moves, or adds them when the value is negative. The bonus at the end spends them without counting.</summary>
    public void AddLimitCounter(QZ_GameMain.LimitType type, int value, bool isLastBonus)
    {
        LeftStep -= value;
        if (!isLastBonus && value > 0)
        {
            CostStep += value;
            QZ_NerraGameMain.Instance.HasCostMove = true;
        }
        else if (!isLastBonus)
            AddedStep -= value;
        RaiseStepChanged();
    }

    public void SetLimitCounter(int value)
    {
        LeftStep = value;
        RaiseStepChanged();
    }

    private void RaiseStepChanged() => MarloEventManager.Instance.Raise(
        new QZ_NerraHUD.OnStepChangedEvent(LeftStep, _Data?.MoveStep ?? 0));
}
