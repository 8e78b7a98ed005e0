/*
 * Sells products without taking money. Buy notes the call and, once Later runs it, either fails or
 * shows a sheet whose two buttons answer with a cancel or with a receipt from Issue. Issue makes
 * up an order and a token and signs their JSON with the same digest that PaymentPaths computes
 * when it checks a receipt.
 */
using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>A store that charges nothing: it asks on a sheet, and hands out a receipt that <see cref="PaymentPaths"/> accepts.</summary>
public sealed class StoreStandIn : StandIn, IStore
{
    private StandInSheet? sheet;

    /// <summary>
    /// The field keeps the last sheet after it has gone, so its being alive is what counts, not its
    /// being set.
    /// </summary>
    public bool IsAsking => sheet.IsAlive();

    public void Buy(string productId, string title, decimal price, Action<StoreAnswer> done)
    {
        Note(nameof(Buy), productId, title, price);
        Later(() =>
        {
            if (Manner == Manner.Fails)
            {
                done(new StoreAnswer.Failed());
                return;
            }
            SheetButton cancel = new(new TextId("StandIn_Cancel"), () => done(new StoreAnswer.Cancelled()), Kit.ButtonColor.Blue);
            // The receipt is made only when this button is pressed, so a cancelled purchase leaves
            // none behind.
            SheetButton take = new(new TextId("StandIn_Take"), () => done(Issue(productId)));
            sheet = StandInScreen.Sheet(
                new TextId("StandIn_StoreTitle").Translate(), $"{title}\n{StoreProduct.PriceText(price)}", [cancel, take],
                new TextId("StandIn_Store"), "icon-cart");
        });
    }

    /// <summary>A new, signed receipt.</summary>
    public static StoreAnswer.Receipt Issue(string productId)
    {
        var (order, token) = ($"standin.{Guid.NewGuid():N}", Guid.NewGuid().ToString("N"));
        // This exact text is signed and handed out. The check hashes the string it receives, so
        // writing the JSON anew with other spacing or order would get it refused.
        var data = new JsonObject { ["orderId"] = order, ["productId"] = productId, ["purchaseToken"] = token }.ToJsonString();
        var signature = PaymentPaths.Sign(data);
        return new StoreAnswer.Receipt(order, new()
        {
            [ReceiptTokens.Signature] = signature,
            [ReceiptTokens.OriginalJson] = data,
            [ReceiptTokens.Token] = token,
            [ReceiptTokens.TransactionId] = order,
            [ReceiptTokens.FullReceipt] = new JsonObject { ["json"] = data, ["signature"] = signature }.ToJsonString(),
        });
    }
}
