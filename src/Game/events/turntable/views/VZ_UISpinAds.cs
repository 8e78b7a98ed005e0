using System.Collections;

/// <summary>The wheel with 8 slots that a video spins.</summary>
public sealed partial class VZ_UISpinAds(WheelStage stage) : VZ_UISpinBase(stage)
{
    private const int FirstRowId = 16;
    private const float HintPause = 5;

    private Routine? CrToolTip;

    public required Image FreeImagLan { get; init; }
    public required SceneObject spinButton { get; init; }
    public required SceneObject quitButton { get; init; }
    public required SceneObject infoButton { get; init; }
    public required SceneObject ToolTip { get; init; }

    public override void SetUp(VZ_GameDataTurnTable row)
    {
        base.SetUp(row);
        rewardIndex = row.Id - FirstRowId;
        quitButton.Active = true;
    }

    public override void StartSpin()
    {
        StopRoutine(CrToolTip);
        ToolTip.Active = spinButton.Active = quitButton.Active = infoButton.Active = false;
        VZ_GameSoundManager.Instance?.PlaySFX("TurnableAdSpin");
        base.StartSpin();
    }

    public override void ResetPan()
    {
        base.ResetPan();
        ToolTip.Active = false;
    }

    public override int[] GetBestReward() => VZ_GameTurnTableManager.Instance.GetAdBestRewardIndex(mode);

    /// <summary>A random roll up to AdSpinTurnToRate stops on slot 7 instead of the prize. The game sets it to -1, so that never happens.</summary>
    public override float CalculateOffsetAngle(int slotIndex) =>
        slotIndex == 0 || Host.Current.Random.Range(0, 100) > VZ_OsgarGlobals.Instance.AdSpinTurnToRate ? base.CalculateOffsetAngle(slotIndex) : 270;

    public override void OnFinishQuit() => SpinGame.OnFinishQuit();

    /// <summary>A new player and one who has let the wheel pass for a while get the hint at once.</summary>
    public void OnPanMoveIn()
    {
        var status = VZ_UserStatusManager.Instance;
        if (status.GetClearedLevel() < 2 || status.GetClearedLevel() > status.GetTurnableAdsLevel() + 2)
            ToolTip.Active = true;
        else
            ShowToolTipLater();
        FreeImagLan.Sprite = TranslateManager.Instance.TranslateSprite($"{LanguageSprite.free}");
    }

    public void ShowToolTipLater()
    {
        ToolTip.Active = false;
        StopRoutine(CrToolTip);
        CrToolTip = StartRoutine(ShowToolTip());
    }

    private IEnumerator ShowToolTip()
    {
        yield return Wait.Seconds(HintPause);
        ToolTip.Active = true;
    }
}
