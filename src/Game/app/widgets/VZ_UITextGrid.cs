using System.Globalization;

/// <summary>
/// Shows a price, as text or in pictures of digits. There are four groups of digits: with and without cents, long and short.
/// </summary>
public sealed class VZ_UITextGrid : Component
{
    private const string Currencies = "￡¥";
    private const int ShortBelow = 1000;

    /// <summary>The digits 0 to 9.</summary>
    public List<Sprite> sprites { get; init; } = [];

    // The units digit is last.
    public List<Image> digits { get; init; } = [];
    public List<Image> dotDigits { get; init; } = [];
    public List<Image> shortDigits { get; init; } = [];
    public List<Image> dotShortDigits { get; init; } = [];

    /// <summary>Shows and hides the parent of each digit.</summary>
    public bool bAffectParent { get; init; }
    public SceneObject? intGroup { get; init; }
    public SceneObject? floatGroup { get; init; }
    public SceneObject? intShortGroup { get; init; }
    public SceneObject? floatShortGroup { get; init; }

    /// <summary>Pound, yen, and all others.</summary>
    public List<Sprite> currencyIcons { get; init; } = [];
    public Image? intCurrency { get; init; }
    public Image? floatCurrency { get; init; }
    public Image? intShortCurrency { get; init; }
    public Image? floatShortCurrency { get; init; }

    public Text? CurPrice { get; init; }
    public Text? _CurMeshPrice { get; init; }

    /// <param name="bHaveDot">The value is in cents.</param>
    public void Setup(int value, bool bHaveDot = false, bool bLong = true)
    {
        if ((CurPrice ?? _CurMeshPrice) is { } text)
        {
            text.Value = bHaveDot ? $"${value / 100m:0.00}" : $"${value}";
            return;
        }
        var images = (bHaveDot, bLong) switch
        {
            (true, true) => dotDigits,
            (false, true) => digits,
            (true, false) => dotShortDigits,
            _ => shortDigits,
        };
        var hide = false;
        for (var i = 0; i < images.Count; i++)
        {
            var image = images[images.Count - 1 - i];
            image.Sprite = sprites[value % 10];
            (bAffectParent ? image.Object.Parent! : image.Object).Active = !hide;
            // With cents, the units and both decimals stay.
            hide |= value < 10 && (!bHaveDot || i >= 2);
            value /= 10;
        }
    }

    /// <summary>Takes a price with its currency sign, such as $4.99.</summary>
    public void UpdateWithPriceString(string priceString)
    {
        var dot = priceString.Contains('.');
        var price = decimal.Parse(priceString.AsSpan(1), NumberStyles.Number, CultureInfo.InvariantCulture);
        var value = (int)(dot ? price * 100 + 0.5m : price);
        var isShort = value < ShortBelow;
        (SceneObject? Group, Image? Currency)[] groups =
            [(intGroup, intCurrency), (floatGroup, floatCurrency), (intShortGroup, intShortCurrency), (floatShortGroup, floatShortCurrency)];
        var shown = (dot ? 1 : 0) + (isShort ? 2 : 0);
        for (var i = 0; i < groups.Length; i++)
            if (groups[i].Group is { } group)
                group.Active = i == shown;
        Setup(value, dot, !isShort);

        if (groups[shown].Currency is not { } currency)
            return;
        var sign = Currencies.IndexOf(priceString[0]);
        currency.Sprite = currencyIcons[sign < 0 ? Currencies.Length : sign];
        currency.SetNativeSize();
    }

    /// <summary>Shows the other price when the first has no known sign, is no number or does not fit.</summary>
    public void TryUpdateWithPriceString(string priceString, string defaultString) =>
        UpdateWithPriceString(Fits(priceString) ? priceString : defaultString);

    private static bool Fits(string price)
    {
        if (price.Length < 2 || price[0] != '$' && !Currencies.Contains(price[0]))
            return false;
        var parts = price[1..].Split('.');
        return parts.All(part => part.Length > 0 && part.All(char.IsAsciiDigit))
            && (parts.Length == 1 ? parts[0].Length < 6 : parts is [{ Length: <= 3 }, { Length: <= 2 }]);
    }
}
