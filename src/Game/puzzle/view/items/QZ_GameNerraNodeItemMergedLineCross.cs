/// <summary>A rocket and a plane.</summary>
public sealed class QZ_GameNerraNodeItemMergedLineCross : QZ_GameNerraNodeItemMergedCross
{
    public override string ItemName => "ItemLineCross";

    protected override string MergeSound => "ItemMergeLineCross";
}
