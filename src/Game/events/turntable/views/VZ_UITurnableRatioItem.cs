using System.Globalization;

/// <summary>One line of the wheel's odds page.</summary>
public sealed class VZ_UITurnableRatioItem : Component
{
    public required Image icon { get; init; }
    public required Text count { get; init; }
    public required Text ratio { get; init; }

    /// <summary>The dots that lead the eye across the place of a hidden count.</summary>
    public required SceneObject moreDots { get; init; }

    public VZ_GameDataTurnTable? TurnTableReward { get; private set; }

    public static string GetRewardCountString(VZ_GameDataTurnTable row, SpinMode mode) => VZ_UISpinBase.GetRewardCountString(row, mode, 30);

    /// <param name="showCount">False for the line that stands for all boosters.</param>
    /// <param name="probability">In percent; -1 takes that of the row.</param>
    public void SetUp(VZ_GameDataTurnTable row, SpinMode mode, bool showCount = true, float probability = -1)
    {
        TurnTableReward = row;
        icon.Sprite = showCount ? WheelPrizes.SpriteOf(row, VZ_GameTurnTableManager.Instance.GetTurnableData(mode)!) : Kit.Art("prize-boosters");
        count.Value = GetRewardCountString(row, mode);
        (count.Object.Active, moreDots.Active) = (showCount, !showCount);
        ratio.Value = (probability < 0 ? row.Probability : probability).ToString("G7", CultureInfo.InvariantCulture) + "%";
        Object.Active = true;
    }
}
