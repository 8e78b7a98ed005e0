/*
 * Shows the prizes of the catalogue in two panels, one for cash and one for coins. RefreshGrid
 * runs when the page is enabled and on each RefreshCashGridEvent until it is disabled. It works
 * out positions and heights from the row counts, and Fill then gives each row a cell whose
 * template follows from the row's type. HandleCreated makes room for a notch and touches other
 * parts than RefreshGrid does.
 */
using System.Text.Json.Nodes;
using TamselFramework;

/// <summary>The cash page of the map: what cash buys, and below it what coins buy.</summary>
public sealed partial class VZ_GameCash : Component
{
    /// <summary>
    /// CELL_SIZE is one row with its gap. The others hold for no rows: a panel's height, the lower
    /// group's position and the content's height. They belong together with the margins in
    /// Template, so change them as a set.
    /// </summary>
    public const float CELL_SIZE = 330, BG_BASE = 151.1f, AMZ_BASE = -386.33f, CONTENT_BASE = 365.4f;

    // A screen this tall has a notch, which the page keeps clear of.
    private const float TallScreen = 2.1f, Notch = 100;

    public required SceneObject TopAnchor { get; init; }
    public required SceneObject MiddleBG { get; init; }
    public required SceneObject MiddleRect { get; init; }
    public required SceneObject Content { get; init; }
    public required SceneObject PayPalBG { get; init; }
    public required SceneObject PayPalGrid { get; init; }
    public required SceneObject AmzGroup { get; init; }
    public required SceneObject AmzBG { get; init; }
    public required SceneObject AmzGrid { get; init; }

    /// <summary>Stands in place of both groups while there is no prize at all.</summary>
    public required SceneObject EmptyGroup { get; init; }

    public Func<SceneObject> PayPalCell { get; } = VZ_PaypalCell.Template;
    public Func<SceneObject> IDCashCell { get; } = VZ_IDACashCell.Template;
    public Func<SceneObject> IDCell { get; } = VZ_IDACell.Template;
    public Func<SceneObject> AmzCell { get; } = static () => VZ_AmazonCell.Template(isBrazilian: false);
    public Func<SceneObject> BaxiCell { get; } = static () => VZ_AmazonCell.Template(isBrazilian: true);

    /// <summary>
    /// Asks for the history before the popup opens. The popup shows the orders already held and
    /// fills again on RefreshCashHistoryEvent.
    /// </summary>
    public void OnShowTransactionList()
    {
        QZ_OrvikCouponManager.Instance?.GetCashHistory();
        VZ_UIManager.Instance.ShowPanel(VZ_UITransactionListView.Panel);
    }

    /// <summary>A cell that is there is used again, and keeps the template that it was made from.</summary>
    public void RefreshGrid()
    {
        var manager = QZ_OrvikCouponManager.Instance;
        // Without a manager or a list both count as empty, and the page shows EmptyGroup.
        List<JsonObject> money = manager?.CashMoneyList ?? [], tokens = manager?.CashTokenList ?? [];
        // Pushes the coin prizes below the cash prizes: two money rows give -386.33 - 660 =
        // -1046.33.
        AmzGroup.AnchoredPosition = AmzGroup.AnchoredPosition with { Y = AMZ_BASE - money.Count * CELL_SIZE };
        // Two money rows and three token rows give 5 * 330 + 365.4 = 2015.4.
        Content.Size = Content.Size with { Y = (money.Count + tokens.Count) * CELL_SIZE + CONTENT_BASE };
        Fill(PayPalBG, PayPalGrid, money, type => type == CashProduct.REDEEM_IDA_TYPE ? IDCashCell : PayPalCell);
        Fill(AmzBG, AmzGrid, tokens, type => type switch
        {
            CashProduct.REDEEM_BAXI_TYPE => BaxiCell,
            CashProduct.REDEEM_IDA_TYPE => IDCell,
            _ => AmzCell,
        });
        // If just one list is empty, both panels stay and the empty one shows its own line.
        EmptyGroup.Active = money.Count + tokens.Count == 0;
        PayPalBG.Active = AmzGroup.Active = !EmptyGroup.Active;
    }

    protected override void HandleCreated()
    {
        var screen = Host.Current.Screen;
        // A screen of 1080 by 1920 has a ratio of about 1.78 and keeps the layout as built.
        if (screen.Height / screen.Width <= TallScreen)
            return;
        TopAnchor.AnchoredPosition -= new Vector2(0, Notch);
        foreach (var part in (ReadOnlySpan<SceneObject>)[MiddleBG, MiddleRect])
        {
            // Losing 100 in height and moving down by 50 lowers the top edge by 100 and keeps the
            // foot in place: the list then runs from 804 to 1740, still down to the tabs.
            part.Size -= new Vector2(0, Notch);
            part.AnchoredPosition -= new Vector2(0, Notch / 2);
        }
    }

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<RefreshCashGridEvent>(OnRefresh);
        // Catches up with changes made while the page was disabled and heard no events.
        RefreshGrid();
    }

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<RefreshCashGridEvent>(OnRefresh);

    private void OnRefresh(RefreshCashGridEvent e) => RefreshGrid();

    private static void Fill(SceneObject panel, SceneObject grid, List<JsonObject> rows, Func<int, Func<SceneObject>> templateOfType)
    {
        // Three rows give 3 * 330 + 151.1 = 1141.1.
        panel.Size = panel.Size with { Y = rows.Count * CELL_SIZE + BG_BASE };
        panel.Find(HeadingName)!.Active = rows.Count > 0;
        panel.Find(EmptyLineName)!.Active = rows.Count == 0;
        // The first call picks the template and the second builds the cell. Cells are found by
        // their base class, so the SetUp of the actual card runs.
        CashRows.Show(grid, rows, row => templateOfType(new CashProduct(row).Type)(), static (cell, row) => cell.Get<RedeemCard>()!.SetUp(row));
    }
}
