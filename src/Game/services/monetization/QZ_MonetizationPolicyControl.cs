namespace Quarvel.Air.Monetization;

/// <summary>Where the player is and what they speak; "Unknown" when the device does not tell.</summary>
public static class QZ_MonetizationPolicyControl
{
    public static string LanguageCode => Host.Current.Device.Language;
    public static string CountryCode => Host.Current.Device.Country;
}
