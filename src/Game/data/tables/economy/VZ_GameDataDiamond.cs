/// <summary>A product of the coin shop.</summary>
public sealed class VZ_GameDataDiamond : VZ_GDEDataWrapper<GDEDiamondData>
{
    public override int Id => mGDEData.id;
    public DiamondInformation diamondInformation { get; private set; } = null!;

    public override void SetData(GDEDiamondData data)
    {
        base.SetData(data);
        diamondInformation = new DiamondInformation(
            data.id, data.name, data.price, data.diamond, data.unlimited, data.purchase_id, data.HW_Price);
    }

    /// <param name="Diamond">Coins granted.</param>
    /// <param name="PurchaseId">The product in the store.</param>
    public sealed record DiamondInformation(int Id, string Name, float Price, int Diamond, int Unlimited, string PurchaseId, float HWPrice);
}
