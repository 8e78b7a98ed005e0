/*
 * Fills a new power configuration with the values used in play; what is not set here, such as
 * HammerAniTime, keeps the default of its class.
 */
using Quarvel.LevelData;
using static QZ_NerraBoostManager;

/// <summary>The values of <see cref="QZ_PowerConfiguration"/> in play.</summary>
public static class PowerValues
{
    private const float WhenIdle = -1;

    /// <summary>
    /// The order of powerProperty matters: QZ_NerraBoostManager pairs entry 0, 1 and 2 with the
    /// bits 1, 2 and 4 of sBoost, so 5 brings HORV and All.
    /// </summary>
    public static QZ_PowerConfiguration Build() => new()
    {
        powerProperty =
        [
            new(BoostType.ReplaceWithItem, BoostItemType.HORV),
            new(BoostType.ReplaceWithItem, BoostItemType.Area),
            new(BoostType.ReplaceWithItem, BoostItemType.All),
        ],
        BoostEntryAnimationTime = 0.1f,
        BoostEntryAnimationInterval = 0.12f,
        BoostEntryItemBornDelay = ItemTimes.BoostComes,
        BoostEntryFadeInTime = 0.2f,
        PopDelayConfig =
        [
            new(NodeType.HV1, 0, 0.1f), new(NodeType.Area3, 0.1f, 0.1f), new(NodeType.Cross, 0.1f, 0.1f),
            new(NodeType.All, WhenIdle, 0.1f), new(NodeType.SuperGun, WhenIdle, 0.1f),
        ],
        TransformItems =
        [
            .. new[] { NodeType.H1, NodeType.V1, NodeType.Area3, NodeType.Cross }
                .Select(kind => new DropProp { Prop = new QZ_NodeInitProp(kind, NodeValue.None), ForceWeight = 1 }),
        ],
    };
}
