/*
 * Holds what the prize cards share: the row, the numbers read from it and the parts on screen.
 * Build, called by a subclass's Template, makes the parts, and SetUp then fills them. Subclasses
 * add their own worth and price.
 */
using System.Text.Json.Nodes;

/// <summary>A cell of the cash page: one prize with its worth, its stock and its price.</summary>
public abstract partial class RedeemCard : Component
{
    protected JsonObject _data { get; private set; } = [];
    protected int _id { get; private set; }
    protected int _stock { get; private set; }
    protected long _price { get; private set; }
    protected long _worth { get; private set; }
    protected int _kind { get; private set; }
    protected int _type { get; private set; }

    public Image _Icon { get; private set; } = null!;
    public Text Worth { get; private set; } = null!;
    public TextLocalization Des { get; private set; } = null!;
    public Text Stock { get; private set; } = null!;
    public Text Price { get; private set; } = null!;

    /// <summary>
    /// Overrides call this first, as they read the fields that it sets.
    /// </summary>
    public virtual void SetUp(JsonObject row)
    {
        var product = new CashProduct(row);
        (_data, _id, _stock, _price, _worth, _kind, _type) = (row, product.Id, product.Stock, product.Price, product.Worth, product.Kind, product.Type);
        Stock.Value = $"{_stock}";
        // Zero or less is sold out, the same limit as in RedeemChecks.IsInStock.
        ShowSoldOut(_stock <= 0);
    }
}
