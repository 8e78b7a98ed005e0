/// <summary>A bomb and a plane.</summary>
public sealed class QZ_GameNerraNodeItemMergedAreaCross : QZ_GameNerraNodeItemMergedCross
{
    public override string ItemName => "ItemAreaCross";

    protected override string MergeSound => "ItemMergeAreaCross";
}
