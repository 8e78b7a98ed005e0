/*
 * Passes each call straight to the preferences of the current host, with keys and values
 * unchanged. VeskarPlayerPref works on the same store and comes through DeleteKey here to remove
 * its JSON entries.
 */
namespace VeskarUtils;

/// <summary>The preference store by its plain keys. Despite the name nothing is encrypted.</summary>
public static class EncryPlayerPrefs
{
    public const bool sUseEncry = true;

    /// <summary>
    /// Asked for at each use instead of being held, so a call works on whichever host is current.
    /// </summary>
    private static Preferences Store => Host.Current.Preferences;

    public static bool HasKey(string key) => Store.Has(key);
    /// <summary>
    /// Clears the store only: a value that VeskarPlayerPref has cached under this key is still
    /// answered from its memory.
    /// </summary>
    public static void DeleteKey(string key) => Store.Delete(key);
    public static void SetInt(string key, int value) => Store.Set(key, value);
    public static int GetInt(string key, int defaultValue = 0) => Store.GetInt(key, defaultValue);
    public static void SetFloat(string key, float value) => Store.Set(key, value);
    public static float GetFloat(string key, float defaultValue = 0) => Store.GetFloat(key, defaultValue);
    public static void SetString(string key, string value) => Store.Set(key, value);
    public static string GetString(string key, string defaultValue = "") => Store.GetText(key, defaultValue);
}
