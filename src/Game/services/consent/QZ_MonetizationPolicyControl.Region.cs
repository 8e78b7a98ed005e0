/*
 * Answers where the player is from what the host's device tells, asked anew at each call; only the
 * set of known region codes is kept. CountryCode also goes out with the attribution service's
 * consent question. TryCheckGDPR merely logs these values, since the flag passed to it decides
 * whether the screen opens.
 */
using System.Globalization;

namespace Quarvel.Air.Monetization;

/// <summary>Where the player is and what they speak; "Unknown" when the device does not tell.</summary>
public sealed partial class QZ_MonetizationPolicyControl
{
    /// <summary>
    /// Compared by exact text, so the device's code must be in upper case to match.
    /// </summary>
    public static readonly IReadOnlyList<string> EuropeanUnionRegionCodes =
    [
        "AT", "BE", "BG", "HR", "CY", "CZ", "DK", "EE", "FI", "FR", "DE", "GR", "HU", "IE",
        "IT", "LV", "LT", "LU", "MT", "NL", "PL", "PT", "RO", "SK", "SI", "ES", "SE",
    ];

    /// <summary>The countries of all cultures that the platform knows.</summary>
    public static IReadOnlySet<string> FullRegionCodes => field ??= CultureInfo.GetCultures(CultureTypes.SpecificCultures)
        .SelectMany(static culture => culture.Name.Split('-').Skip(1))
        .Where(static part => part.Length == 2)
        .ToHashSet();

    public static string CountryCode => GetCountryCode();
    public static string LanguageCode => GetLanguageCode();

    public static string GetCountryCode() => Host.Current.Device.Country;

    public static string GetLanguageCode() => Host.Current.Device.Language;

    public static string GetCurrencyCode() => Host.Current.Device.Currency;

    /// <summary>
    /// Either sign is enough: a device set to EUR counts whatever its country, and "SE" counts
    /// through the list though its currency is SEK.
    /// </summary>
    public static bool IsInEuropeanUnion() => GetCurrencyCode() == "EUR" || EuropeanUnionRegionCodes.Contains(CountryCode);

    public static bool IsInEEA() => IsInEuropeanUnion();

    /// <summary>The device does not tell its state.</summary>
    public static bool IsInCalifornia() => false;

    /// <summary>In Brazil.</summary>
    public static bool IsInBaXi() => CountryCode == "BR";

    /// <summary>
    /// The set holds only two-letter parts of culture names: "zh-Hans-CN" gives "CN", and "es-419"
    /// gives nothing. "Unknown" is therefore not valid.
    /// </summary>
    public static bool IsValidCountryCode() => FullRegionCodes.Contains(CountryCode);

    public static void RegionLog() => Host.Current.Log.Info(
        $"{LogTag} Country: {CountryCode} Language: {LanguageCode} Currency: {GetCurrencyCode()} "
        + $"EU: {IsInEuropeanUnion()} ValidRegion: {IsValidCountryCode()}");
}
