using System.Globalization;
using System.Text.RegularExpressions;

namespace Tests.Week;

/// <summary>Reads the screen as a person does: by the icons and texts that are drawn, and by nothing behind them.</summary>
internal static partial class Sight
{
    /// <summary>A part of a sprite's name, and what a person takes it for. The first that fits holds.</summary>
    private static readonly (string Word, Good Good)[] icons =
    [
        ("coin", Good.Coins), ("dollar", Good.Cash), ("cash", Good.Cash), ("booster-rockets", Good.Rockets), ("booster-bomb", Good.Bomb),
        ("booster-ball", Good.Ball), ("super-hammer", Good.SuperHammer), ("hammer", Good.Hammer), ("power-colour", Good.Brush),
    ];

    public static List<string> Texts(SceneObject place) => [.. Drawn<Text>(place).Select(Plain)];

    /// <summary>Each icon of a good with the number that stands nearest to it, or with 0 where there is none.</summary>
    public static List<(Good Good, int Count)> Goods(params IEnumerable<SceneObject> places) => [.. places.SelectMany(GoodsIn)];

    public static bool Has(SceneObject place, string sprite) => Drawn<Image>(place).Any(image => image.Sprite?.Name == sprite);

    /// <summary>The first number in a text, such as "$5" or "LEVEL 12".</summary>
    public static decimal Number(string text) => decimal.Parse(AnyNumber().Match(text).Value, CultureInfo.InvariantCulture);

    private static IEnumerable<(Good, int)> GoodsIn(SceneObject place)
    {
        var amounts = Drawn<Text>(place).Where(text => Amount().IsMatch(Plain(text))).ToList();
        foreach (var icon in Drawn<Image>(place).DistinctBy(GoodOf))
            if (GoodOf(icon) is { } good)
            {
                var nearest = amounts.MinBy(text => Vector2.Distance(text.Object.OnScreen(), icon.Object.OnScreen()));
                yield return (good, nearest == null ? 0 : (int)(Number(Plain(nearest)) * (good == Good.Cash ? 100 : 1)));
            }
    }

    private static Good? GoodOf(Image image) => icons
        .Where(icon => image.Sprite?.Name.Contains(icon.Word, StringComparison.OrdinalIgnoreCase) == true).Select(icon => (Good?)icon.Good).FirstOrDefault();

    private static IEnumerable<T> Drawn<T>(SceneObject place) where T : Graphic => Host.Current.DrawOrder.BackToFront().ToArray()
        .Where(item => item.Tint.A * item.Graphic.Alpha > 0 && (item.Graphic.Object == place || item.Graphic.Object.IsBelow(place)))
        .Select(item => item.Graphic).OfType<T>();

    private static string Plain(Text text) => Tag().Replace(text.Value, "");

    [GeneratedRegex(@"^[+x ]*[\d.]+( \$| USD)?$")]
    private static partial Regex Amount();

    [GeneratedRegex(@"\d+(\.\d+)?")]
    private static partial Regex AnyNumber();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();
}
