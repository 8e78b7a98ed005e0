using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>Asks for an Indonesian e-wallet and its account number, typed twice. The service is told only the number.</summary>
public sealed partial class VZ_UIIDARedeemView : RedeemStep
{
    public const string Panel = "XQ_IDARedeemview";

    private int _selectIndex, _productId;

    public required SceneObject _SelectDAAA { get; init; }
    public required SceneObject _SelectOVO { get; init; }
    public required TextField _MainInput { get; init; }
    public required TextField _RepeatInput { get; init; }

    public void SetUp(JsonObject row)
    {
        (Row, _productId) = (row, new CashProduct(row).Id);
        Select(_selectIndex);
    }

    public void OnButtonDAAA() => Select(0);

    public void OnButtonOVO() => Select(1);

    public void OnRedeem()
    {
        var (account, repeated) = (Number(_MainInput), Number(_RepeatInput));
        if (account != null && account == repeated)
        {
            QZ_OrvikCouponManager.Instance?.RedeemProduct("", $"{account}_{repeated}", "", $"{_productId}");
            return;
        }
        VZ_UIVerifyFailView.Open().SetUp(account == null || repeated == null ? Notice.ErrorCode9 : Notice.ErrorCode10);
        ClearInputs();

        static long? Number(TextField input) => long.TryParse(input.Value, CultureInfo.InvariantCulture, out var number) ? number : null;
    }

    private void Select(int index)
    {
        _selectIndex = index;
        (_SelectDAAA.Active, _SelectOVO.Active) = (index == 0, index == 1);
        ClearInputs();
    }

    private void ClearInputs() => _MainInput.Value = _RepeatInput.Value = "";
}
