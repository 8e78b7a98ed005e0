public sealed partial class QZ_NerraBoostManager
{
    /// <summary>The items that a booster puts on the board before a level.</summary>
    public enum BoostItemType { Cross, H, V, HORV, Area, All }
}
