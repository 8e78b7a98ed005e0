using System.Collections;
using TamselFramework;

/// <summary>
/// Leads one purchase at a time from the tap through the store to the check of its receipt. Checks and grants run on this
/// component, which survives scenes: a change of scenes must not end a paid purchase halfway.
/// </summary>
public sealed class StorePurchase : Singleton<StorePurchase>
{
    private const float StoreLimit = 10;

    private Routine? waitingForStore;

    /// <summary>The receipt of the purchase that the player has just made, while it is checked. None for one that an earlier run stored.</summary>
    public string? FreshReceipt { get; private set; }

    private static bool IsChecking => !string.IsNullOrEmpty(VZ_NetworkHost.Instance.currentReceiptID);

    /// <summary>Asks the store for a product. Nothing is saved before the store hands out a receipt.</summary>
    public static void Begin(string productId) => Instance.Ask(productId);

    /// <summary>Checks a stored receipt and grants its product. The caller has blocked the input; it is given back within ten seconds.</summary>
    public Routine Verify(IAPData record)
    {
        VZ_NetworkHost.Instance.currentReceiptID = record.Receipt;
        return StartRoutine(VZ_UserSocialManager.Instance.crVerify(record.Receipt, record.tokens, record.ItemID));
    }

    private static void ReportFailure() => Message.Show(new TextId("UI_Message_PurchaseFailed"));

    private void Ask(string productId)
    {
        if (waitingForStore is { IsDone: false } || IsChecking)
            return;
        if (Host.Current.Outside<IStore>() is not { } store || StoreProduct.Find(productId) is not { } product)
        {
            ReportFailure();
            return;
        }
        var waiting = waitingForStore = StartRoutine(WaitFor(store));
        store.Buy(product.Id, product.Title, product.Price, answer =>
        {
            var isInTime = !waiting.IsDone;
            waiting.Stop();
            // A receipt is paid for, however late it comes.
            if (answer is StoreAnswer.Receipt receipt)
                StartRoutine(Deliver(new IAPData(receipt.Id, product.Id, IAPData.IAPState.FinishPurchase, extra: receipt.Tokens)));
            else if (answer is StoreAnswer.Failed && isInTime)
                ReportFailure();
        });
    }

    private static IEnumerator WaitFor(IStore store)
    {
        for (var silence = 0f; silence < StoreLimit; silence += store.IsAsking ? 0 : Time.Delta)
            yield return null;
        ReportFailure();
    }

    private IEnumerator Deliver(IAPData record)
    {
        VZ_UserSocialManager.Instance.SocialSave.SetIAPData(record);
        while (IsChecking)
            yield return null;

        // Only the map hears this event, and the shop also opens over a level: so the purchase brings a shield of its own.
        MarloEventManager.Instance.Raise(new BlockUserInput(true, bImage: false));
        var shield = Kit.Shield(showsWait: true);
        VZ_UIManager.Instance.GetTopLayer().Children.Add(shield);
        FreshReceipt = record.Receipt;
        yield return Verify(record);
        FreshReceipt = null;
        shield.Destroy();
    }
}
