/// <summary>Shows a number as text, or in pictures of digits up to 999.</summary>
public sealed class VZ_ImageFontSetter : Component
{
    private const int Most = 999;

    // The most significant digit is first.
    public List<Image> TwoDigitGroup { get; init; } = [];
    /// <summary>
    /// Needs three images when a number from 100 up is shown, or any number while TwoDigitGroup is
    /// empty.
    /// </summary>
    public List<Image> ThreeDigitGroup { get; init; } = [];
    /// <summary>
    /// Indexed by the digit itself, so 0 comes first and ten sprites are needed.
    /// </summary>
    public List<Sprite> FontSprites { get; init; } = [];

    /// <summary>Shows leading zeros.</summary>
    public bool Padding { get; init; } = true;
    public Text? _text { get; init; }
    public Text? _meshText { get; init; }

    /// <summary>
    /// Empty content keeps what is shown. Unlike SetNumber, this fills both texts when both are
    /// there.
    /// </summary>
    public void SetString(string content)
    {
        if (string.IsNullOrEmpty(content))
            return;
        if (_text != null)
            _text.Value = content;
        if (_meshText != null)
            _meshText.Value = content;
    }

    public void SetNumber(int count)
    {
        count = Math.Max(0, count);
        // A text shows the number in full; the limit of 999 holds for the pictures only.
        if ((_text ?? _meshText) is { } text)
        {
            text.Value = $"{count}";
            return;
        }
        var isShort = count < 100 && TwoDigitGroup.Count > 0;
        foreach (var image in isShort ? ThreeDigitGroup : TwoDigitGroup)
            image.Object.Active = false;

        count = Math.Min(count, Most);
        var started = Padding;
        for (var (i, place) = (0, isShort ? 10 : 100); place > 0; i++, place /= 10)
        {
            var image = (isShort ? TwoDigitGroup : ThreeDigitGroup)[i];
            var digit = count / place % 10;
            // Turns true at the first digit that is not 0 and stays so. Without padding, 7 in two
            // digits hides the tens, while the units always show, so 0 still appears as "0".
            started |= digit != 0 || place == 1;
            image.Sprite = FontSprites[digit];
            image.Object.Active = true;
            image.Object.Parent!.Active = started;
        }
    }
}
