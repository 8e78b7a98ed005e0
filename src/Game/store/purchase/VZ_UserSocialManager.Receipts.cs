using System.Collections;
using TamselFramework;
using static IAPData.IAPState;

/// <summary>Checks and settles the receipts of the store. Only one that the payment server has confirmed grants anything.</summary>
public sealed partial class VZ_UserSocialManager
{
    /// <summary>False while the receipt waits for its check.</summary>
    public bool CanBeRemoved(string receipt) => SocialSave.GetIAPState(receipt) is not (FinishPurchase or BeginVerify);

    public void RemoveFinishedIAPData()
    {
        foreach (var receipt in SocialSave.VerityIAPDic.Keys.Where(CanBeRemoved).ToList())
            SocialSave.VerityIAPDic.Remove(receipt);
        SaveData();
    }

    /// <summary>Has the game server check a receipt, for which the player needs a user id there.</summary>
    public void VerityIAP(string receipt)
    {
        if (SocialSave.GetIAPData(receipt) is { State: BeginVerify } record)
            VZ_NetworkHost.Instance.PurchaseItem(record.ItemID, receipt, record.tokens);
    }

    /// <summary>A refused receipt was never granted, so there is nothing to take back.</summary>
    public void RefundIAP_Pack(string receipt) { }

    public void ReceiveIAP_Pack(string receipt, Dictionary<string, string>? extra, bool verified, bool sandbox)
    {
        Upload();
        GiveInputBack();
    }

    /// <summary>Ends the current receipt unchecked, and without goods.</summary>
    public void WithoutVerify(string receiptId, Dictionary<string, string>? extra, string itemId)
    {
        var network = VZ_NetworkHost.Instance;
        if (extra == null)
            GiveInputBack();
        else
            ReceiveIAP_Pack(network.currentReceiptID, extra, verified: false, sandbox: false);
        SocialSave.SetIAPState(network.currentReceiptID, End);
        network.currentReceiptID = "";
    }

    /// <summary>
    /// Checks a receipt and grants its product; <see cref="StorePurchase.Verify"/> runs it. Every path gives the input back once. A
    /// receipt without an answer stays stored, since a dead server must not cost a paid purchase.
    /// </summary>
    public IEnumerator crVerify(string receiptId, Dictionary<string, string>? extra, string itemId)
    {
        if (extra == null)
        {
            WithoutVerify(receiptId, null, itemId);
            Host.Current.Log.Info("VZ_UserSocialManager WithoutVerify");
            ReleaseStartupChain(receiptId);
            yield break;
        }
        if (!extra.TryGetValue(ReceiptTokens.Signature, out var signature) || !extra.TryGetValue(ReceiptTokens.OriginalJson, out var receiptData))
        {
            Settle(receiptId, itemId, isGood: false);
            yield break;
        }

        var request = PaymentCheck.Send(receiptData, signature);
        if (!CanBeRemoved(receiptId))
            SocialSave.SetIAPState(receiptId, BeginVerify);
        // Stops a frame early, so that the message is shown within the time limit.
        for (var waited = 0f; !request.IsDone && waited + 2 * Time.Delta < PaymentCheck.TimeLimit; waited += Time.Delta)
            yield return null;
        request.Abandon();
        Settle(receiptId, itemId, PaymentCheck.Verdict(request));
    }

    private static void GiveInputBack() => MarloEventManager.Instance.Raise(new BlockUserInput(false));

    /// <summary>
    /// Raises the event for the end of a purchase that an earlier run has stored. The map's start-up chain does not wait for it, but for the
    /// check itself. After a fresh purchase the event would close the shop.
    /// </summary>
    private static void ReleaseStartupChain(string receipt)
    {
        if (receipt != StorePurchase.Instance.FreshReceipt)
            MarloEventManager.Instance.Raise(new CloseUnlimitedViewEvent());
    }

    /// <param name="isGood">None without an answer.</param>
    private void Settle(string receipt, string itemId, bool? isGood)
    {
        VZ_NetworkHost.Instance.currentReceiptID = "";
        GiveInputBack();
        var granted = CanBeRemoved(receipt) ? null : Conclude(receipt, StoreProduct.Find(itemId), isGood);
        if (granted is not { AnnouncesEnd: true })
            ReleaseStartupChain(receipt);
    }

    /// <returns>The product, if it was granted.</returns>
    private StoreProduct? Conclude(string receipt, StoreProduct? product, bool? isGood)
    {
        if (isGood == false)
        {
            SocialSave.SetIAPState(receipt, Failed);
            Message.Show(new TextId("UI_Message_PurchaseFailed"));
            return null;
        }
        // Newer tables may know a product that these lack.
        if (isGood == null || product == null)
        {
            Message.Show(new TextId("UI_Message_PurchasePending"));
            return null;
        }
        using (new HeldSaves())
        {
            Status.SetTotalPayAmount(Status.GetTotalPayAmount() + (double)product.Price);
            Status.SaveData();
            product.Grant();
        }
        // After the goods: a process that ends before they are saved finds the receipt open, and checks it again.
        SocialSave.SetIAPState(receipt, Verified);
        return product;
    }
}
