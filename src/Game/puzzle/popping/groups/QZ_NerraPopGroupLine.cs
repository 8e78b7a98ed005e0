using TamselFramework;
using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>
/// One half of a rocket's way. It gains speed from cell to cell, takes its missile along, and ends where something
/// stands in the way.
/// </summary>
public sealed class QZ_NerraPopGroupLine(string paraName, QZ_NerraBlockInstance triggerBlock, Pattern pat, int[] offset, int[] range)
    : QZ_NerraPopGroupItem(paraName, triggerBlock, pat, offset, range)
{
    private QZ_GameNerraLineFX? _gamePuzzleLineFX;
    private bool isObstructed;
    private bool isFinished;

    /// <summary>Makes its own missile when it starts.</summary>
    private bool hasMissile;

    /// <summary>The missile does not come from the trigger: it is not drawn back onto that cell.</summary>
    public bool StrangeSpawnPoint;

    /// <summary>Both halves of a rocket. The caller pops them; their missiles start then.</summary>
    public static QZ_NerraPopGroupLine[] CreatPopGroupLine(bool isVertical, QZ_NerraBlockInstance block)
    {
        var first = Half(isVertical ? Pattern.LineDown : Pattern.LineRight);
        var second = Half(isVertical ? Pattern.LineUp : Pattern.LineLeft);
        second.SetID(first.ID);
        return [first, second];

        QZ_NerraPopGroupLine Half(Pattern pat) =>
            new("ItemLine", block, pat, QZ_NerraPatternGroup.Offset1, QZ_NerraPatternGroup.RangeUnimitedLine1) { hasMissile = true };
    }

    /// <summary>Gives the line its missile, which may come when the line is under way or over.</summary>
    public void SetGameScene(QZ_GameNerraLineFX? gamePuzzleLineFX)
    {
        _gamePuzzleLineFX = gamePuzzleLineFX;
        if (gamePuzzleLineFX == null)
            return;
        gamePuzzleLineFX.Reset(FlyDirection);
        gamePuzzleLineFX.SetupPopingStatus(isFinished);
        SetGameSceneVisible(true);
    }

    /// <summary>The missile of a line that has been stopped stays hidden.</summary>
    public void SetGameSceneVisible(bool visible)
    {
        if (_gamePuzzleLineFX != null)
            _gamePuzzleLineFX.Object.Active = visible && !isObstructed;
    }

    protected override void StartPop()
    {
        if (hasMissile)
        {
            SetGameScene(QZ_GameNerraEffect.PlayLineEffect(mTriggerBlock!.SceneBlock.Object, QZ_NerraDirUtility.PatternToOrientation(pattern), Vector2.Zero));
            if (pattern is Pattern.LineDown or Pattern.LineRight)
                WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.RocketExplosion);
        }
        SetGameSceneVisible(true);
        base.StartPop();
    }

    /// <summary>What stands on the rocket's own cell does not stop it.</summary>
    protected override bool PopOneStep(QZ_PopBlockList list, out QZ_NerraBlockInstance? lastBlock)
    {
        var goesOn = base.PopOneStep(list, out lastBlock) || lastBlock == mTriggerBlock;
        if (!goesOn)
        {
            isObstructed = true;
            SetGameSceneVisible(false);
        }
        else if (lastBlock != null)
            PopNextGroupIn(lastBlock, mStepDelay);
        mStepDelay /= QZ_EliminateConfiguration.Instance.LineSpeedAccelerate;
        return goesOn;
    }

    protected override void OnPopFinish(Callback done)
    {
        isFinished = true;
        base.OnPopFinish(done);
        _gamePuzzleLineFX?.SetupPopingStatus(true);
    }

    private Vector3 FlyDirection => new(QZ_NerraDirUtility.ToVector2(QZ_NerraDirUtility.PatternToOrientation(pattern)), 0);

    private void PopNextGroupIn(QZ_NerraBlockInstance block, float time)
    {
        if (!StrangeSpawnPoint || block != mTriggerBlock)
            _gamePuzzleLineFX?.MoveTo(block.SceneBlock.Object, FlyDirection, time);
    }
}
