/*
 * Gives a button for each popup of the cash-out, on a plain stage. Most buttons just show a panel
 * by name, while others first supply what the popup needs: an amount, an error or a sample
 * history. GetMoney tops up the balances, and the cash page scene uses it too.
 */
using TamselFramework;

namespace Gallery;

public sealed class CashScene() : GalleryScene("cash", "the popups of the cash-out; --country ID pays in rupiah")
{
    private static VZ_UIManager Panels => VZ_UIManager.Instance;

    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(
        ("get money", GetMoney),
        ("balance", () => Panels.ShowPanel<VZ_UIDollarShow>(VZ_UIDollarShow.MapPanel)?.SetDollar()),
        ("in a level", () => Panels.ShowPanel(VZ_UIDollarShow.LevelPanel)),
        ("rules", () => Panels.ShowPanel(VZ_UIDollarRuleView.Panel)),
        ("e-mail", () => Panels.ShowPanel(VZ_UIRedeemPaypalView.Panel)),
        ("gift card", () => Panels.ShowPanel(VZ_UIRedeemAmazonView.Panel)),
        ("phone", () => Panels.ShowPanel(VZ_UIPhoneVerifyView.Panel)),
        ("wallet", () => Panels.ShowPanel(VZ_UIIDARedeemView.Panel)),
        ("failure", () => VZ_UIVerifyFailView.Open().SetCode(CashError.CannotPay, 5, 4000, VZ_UserItem.dollarId, false)),
        ("history", () => Panels.ShowPanel(VZ_UITransactionListView.Panel)),
        ("all marks", ShowSampleHistory),
        ("waiting", ShowOverlay));

    /// <summary>Enough for the cheaper prizes of both lists.</summary>
    internal static void GetMoney()
    {
        // Fills up to a fixed amount instead of adding one, so repeated calls do not pile up. With
        // 12000 diamonds it adds 450; with 20000 the difference is negative and Math.Max turns it
        // into 0, so nothing is taken away.
        var items = VZ_UserItemManager.Instance;
        items.AddItem(VZ_UserItem.dollarId, Math.Max(0, 12340 - items.GetCount(VZ_UserItem.dollarId)));
        items.AddItem(VZ_UserItem.diamondId, Math.Max(0, 12450 - items.GetCount(VZ_UserItem.diamondId)));
        // Tells listening counters to read the new balances.
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
    }

    /// <summary>The stand-in answers too fast for it to be seen.</summary>
    private static void ShowOverlay()
    {
        var overlay = Panels.LoadPanel(BlockingOverlay.Panel)!;
        overlay.Active = true;
        // Nothing else would close the overlay here, so a timer removes it after two seconds.
        EngineTimer.Instance.StartTimer(2, overlay.Destroy);
    }

    private static void ShowSampleHistory()
    {
        // Sets made-up entries before the list opens, so that it is built from them. Between them,
        // the two lists cover the statuses 0 to 3, and their dates and numbers run in different
        // orders. Without a manager the call is skipped, and the list opens with what it has.
        QZ_OrvikCouponManager.Instance?.SetCashHistory("""
            {
              "money": [
                {"cash_id": 3, "address": "fox@example.org", "created_at": "2026-05-02 01:46:00", "status": 2, "price": "5", "worth": "5"},
                {"cash_id": 2, "address": "the.ringmaster@fair.example.org", "created_at": "2026-05-03 13:10:00", "status": 3, "price": "10", "worth": "10"},
                {"cash_id": 4, "address": "fox@example.org", "created_at": "2026-05-06 09:00:00", "status": 1, "price": "1", "worth": "1"}
              ],
              "tokens": [
                {"cash_id": 21, "address": "fox@example.org", "created_at": "2026-05-01 08:30:00", "status": 2, "price": "5000", "worth": "1"},
                {"cash_id": 23, "address": "fox@example.org", "created_at": "2026-05-04 17:05:00", "status": 0, "price": "100000", "worth": "25"}
              ]
            }
            """);
        Panels.ShowPanel(VZ_UITransactionListView.Panel);
    }
}
