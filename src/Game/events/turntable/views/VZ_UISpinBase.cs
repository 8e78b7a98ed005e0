using TamselFramework;

/// <summary>
/// One wheel. It shows a prize that has been drawn and paid already. The pointer is at the top; slot 1 lies under it and the others
/// follow clockwise. The code turns the face to its slot, and the clip adds the whole laps on the parent.
/// </summary>
public abstract class VZ_UISpinBase(WheelStage stage) : VZ_UIMoveAnimationView
{
    /// <summary>When the code begins to turn the face, and for how long.</summary>
    public const float TurnDelay = 0.5f, TurnTime = 3;

    private const int SlotSignSize = 30, PrizeSignSize = 60;

    private static readonly Color countColor = "#592C12", bestColor = "#FFE93A";

    private bool bDollarReward;
    private float startAngleOffset, finalAngleOffset, totalSpinningTime;
    private double setOffAt;

    public Animator anim { get; } = stage.Animator;
    public SceneObject manualSpinPart { get; } = stage.Face;

    /// <summary>The large sprite of the prize.</summary>
    public Image rewardImage { get; } = stage.PrizeImage;
    public Text rewardCount { get; } = stage.PrizeCount;

    public IReadOnlyList<SceneObject> BigRewardBk { get; } = [stage.BestWedge];

    /// <summary>By slot.</summary>
    public IReadOnlyList<SceneObject> fixPoint { get; } = stage.Slots;

    /// <summary>The markers, their texts and the sprites go by row, not by slot.</summary>
    public IReadOnlyList<SceneObject> rewardPoint { get; } = stage.Markers;
    public IReadOnlyList<Text> rewardCountList { get; } = stage.MarkerCounts;
    public IReadOnlyList<Sprite?> rewardSprites { get; private set; } = [];

    public VZ_UISpinGame SpinGame { get; set; } = null!;
    public SpinMode mode { get; set; }
    public VZ_GameDataTurnTable? RewardData { get; private set; }
    public bool bSpinning { get; private set; }

    protected int rewardIndex { get; set; }

    /// <summary>The amount as it would be paid now; it reads the same on both wheels.</summary>
    /// <param name="fontSize">Of the currency sign.</param>
    public static string GetRewardCountString(VZ_GameDataTurnTable row, SpinMode mode, int fontSize) =>
        row.IsCash ? VZ_GameUtility.TransformDollar(row.PaidAmount, fontSize) : $"{row.PaidAmount}";

    public virtual void SetUp(VZ_GameDataTurnTable row) => (RewardData, rewardIndex, bDollarReward) = (row, row.Id, row.IsCash);

    /// <summary>Call it before the prize is paid: cash is shown as it will be paid.</summary>
    public virtual void StartSpin()
    {
        var row = RewardData!;
        rewardImage.Sprite = rewardSprites.ElementAtOrDefault(rewardIndex);
        rewardImage.SetNativeSize();
        rewardCount.Value = GetRewardCountString(row, SpinMode.Start, PrizeSignSize);
        (startAngleOffset, finalAngleOffset) = (0, CalculateOffsetAngle(row.Position - 1));

        anim.States.Add(WheelClips.Spin(finalAngleOffset, fixPoint.Count));
        anim.SetBool("Appear", true);
        anim.SetBool(bDollarReward ? "Dollar" : "NODollar", true);
        anim.SetBool("HideReward", !bDollarReward);
        EngineTimer.Start(this, TurnDelay, () => bSpinning = true);
    }

    /// <summary>Lays the prizes of the table on their slots. On the ad wheel, rows that share a slot share one marker without a count.</summary>
    public virtual void ResetPan()
    {
        if (VZ_GameTurnTableManager.Instance.GetTurnableData(mode) is not { } wheel)
            return;
        var best = GetBestReward();
        for (var i = 0; i < BigRewardBk.Count; i++)
            (BigRewardBk[i].Position, BigRewardBk[i].Angle) = (Vector3.Zero, -AngleOf(best[i] - 1));

        var rows = wheel.GetRewards();
        rewardSprites = [.. rows.Select(row => WheelPrizes.SpriteOf(row, wheel))];
        for (int i = 0, marker = -1; i < rows.Count; i++)
        {
            var row = rows[i];
            var sharesSlot = mode == SpinMode.Ads && i > 0 && rows[i - 1].Position == row.Position;
            if (!sharesSlot)
                marker++;
            var (point, count) = (rewardPoint[marker], rewardCountList[marker]);
            point.SetParent(fixPoint[row.Position - 1], keepWorld: false);
            (point.Position, point.Rotation, point.Active) = (Vector3.Zero, Vector3.Zero, true);
            point.GetInChildren<Image>(inactiveToo: true)!.Sprite = rewardSprites[i];
            count.Value = GetRewardCountString(row, SpinMode.Start, SlotSignSize);
            count.Color = row.Position == best[0] ? bestColor : countColor;
            count.Object.Active = !sharesSlot;
        }
    }

    public virtual int[] GetBestReward() => VZ_GameTurnTableManager.Instance.GetBestRewardIndex(mode);

    /// <summary>The turn of the face, counter-clockwise, at which the wheel stops for a slot; slots count from 0.</summary>
    public virtual float CalculateOffsetAngle(int slotIndex) => AngleOf(slotIndex);

    // What the clips call

    public void ShowRewardSpinSound() => VZ_GameSoundManager.Instance?.PlaySFX("TurnableCursorStay");

    public void ShowRewardSound()
    {
        VZ_GameSoundManager.Instance?.PlaySFX(bDollarReward ? "TurnableGetDollar" : "Turntable_Reward");
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
    }

    public void HideReward() => anim.SetBool("HideReward", true);

    public void HideRewardSound() => VZ_GameSoundManager.Instance?.PlaySFX("Turntable_Reward_Disappear");

    public virtual void OnFinishSpin()
    {
        foreach (var name in (ReadOnlySpan<string>)["Appear", "Dollar", "NODollar", "HideReward"])
            anim.SetBool(name, false);
        SpinGame.OnFinishSpin();
    }

    public abstract void OnFinishQuit();

    protected override void HandleCreated()
    {
        anim.Events[nameof(ShowRewardSpinSound)] = ShowRewardSpinSound;
        anim.Events[nameof(ShowRewardSound)] = ShowRewardSound;
        anim.Events[nameof(HideReward)] = HideReward;
        anim.Events[nameof(HideRewardSound)] = HideRewardSound;
        anim.Events[nameof(OnFinishQuit)] = OnFinishQuit;
        anim.Events[WheelClips.SetsOff] += () => setOffAt = Time.Now;
        anim.Events[WheelClips.PrizeSeen] = () =>
        {
            if (SpinGame.TryPlayCollectEffect())
                SpinGame.StartRoutine(SpinGame.WaitForCollection());
            else
                OnFinishSpin();
        };
    }

    protected override void HandleFrame()
    {
        if (!bSpinning)
            return;
        // Counted from the clip's own start: one frame of difference between the two would make the wheel twitch as it stops.
        totalSpinningTime = Math.Clamp((float)(Time.Now - setOffAt) - TurnDelay, 0, TurnTime);
        manualSpinPart.Angle = float.Lerp(startAngleOffset, finalAngleOffset, totalSpinningTime / TurnTime);
        if (totalSpinningTime >= TurnTime)
            (bSpinning, totalSpinningTime) = (false, 0);
    }

    private float AngleOf(int slotIndex) => slotIndex * 360f / fixPoint.Count;
}
