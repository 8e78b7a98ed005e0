/*
 * Builds a key from player, type and name, and saves, reads or deletes one setting under it in the
 * current host's preferences. Bool, int, long, float and string pass through a cache per type: a
 * save writes the store and then the cache, a read asks the store only on a miss, and a delete
 * clears both. Vectors, quaternions, colors and arrays are kept as JSON text and read from the
 * store at each call. The private helpers at the end therefore come in two sets, one that takes a
 * cache and one that takes a type name.
 */
using System.Globalization;

namespace VeskarUtils;

/// <summary>
/// Small settings by player, type and name. What was once read or written is answered from memory;
/// the disk follows with <see cref="Flush"/> or at the end.
/// </summary>
public static class VeskarPlayerPref
{
    /// <summary>
    /// Player, type, name: an int "Coins" of player "p1" is kept under "p1_TYPE_INT__Coins". A
    /// change here leaves the settings already stored out of reach.
    /// </summary>
    public const string KEY_FORMAT = "{0}_{1}__{2}";
    public const string KEY_FILE_FORMAT = "{0}/{1}_{2}.gd";

    /// <summary>
    /// These names are part of the stored keys, so one name can hold a value of each type side by
    /// side. Renaming one cuts off what was saved under it.
    /// </summary>
    public const string TYPE_BOOL = "TYPE_BOOL";
    public const string TYPE_INT = "TYPE_INT";
    public const string TYPE_LONG = "TYPE_LONG";
    public const string TYPE_FLOAT = "TYPE_FLOAT";
    public const string TYPE_STRING = "TYPE_STRING";
    public const string TYPE_VECTOR2 = "TYPE_VECTOR2";
    public const string TYPE_VECTOR3 = "TYPE_VECTOR3";
    public const string TYPE_QUATERNION = "TYPE_QUATERNION";
    public const string TYPE_COLOR = "TYPE_COLOR";
    public const string TYPE_BOOL_ARRAY = "TYPE_BOOL_ARRAY";
    public const string TYPE_INT_ARRAY = "TYPE_INT_ARRAY";
    public const string TYPE_FLOAT_ARRAY = "TYPE_FLOAT_ARRAY";
    public const string TYPE_STRING_ARRAY = "TYPE_STRING_ARRAY";
    public const string TYPE_VECTOR2_ARRAY = "TYPE_VECTOR2_ARRAY";
    public const string TYPE_VECTOR3_ARRAY = "TYPE_VECTOR3_ARRAY";
    public const string TYPE_QUATERNION_ARRAY = "TYPE_QUATERNION_ARRAY";
    public const string TYPE_COLOR_ARRAY = "TYPE_COLOR_ARRAY";

    /// <summary>
    /// A long is stored as two ints, under its key plus each of these suffixes. The key without a
    /// suffix is used only in the cache.
    /// </summary>
    private const string LowBits = "_lowBits";
    private const string HighBits = "_highBits";

    /// <summary>
    /// One dictionary per type, keyed by the full key of GetKeyName and empty at the start.
    /// </summary>
    private static readonly PerHost<Dictionary<string, bool>> mCachedBools = new(static () => []);
    private static readonly PerHost<Dictionary<string, int>> mCachedInts = new(static () => []);
    private static readonly PerHost<Dictionary<string, long>> mCachedLongs = new(static () => []);
    private static readonly PerHost<Dictionary<string, float>> mCachedFloats = new(static () => []);
    private static readonly PerHost<Dictionary<string, string>> mCachedStrings = new(static () => []);

    private static Preferences Store => Host.Current.Preferences;

    /// <summary>
    /// The name is passed second but fills the last place of the format, after the type.
    /// </summary>
    public static string GetKeyName(string playerID, string propName, string typeName) =>
        string.Format(CultureInfo.InvariantCulture, KEY_FORMAT, playerID, typeName, propName);

    /// <summary>
    /// Only builds the path and touches no file. The type is not part of it, so settings of one
    /// name and player share a path.
    /// </summary>
    public static string GetFilePath(string playerID, string propName) =>
        string.Format(CultureInfo.InvariantCulture, KEY_FILE_FORMAT, Host.Current.Storage.PathOf(""), playerID, propName);

    /// <summary>
    /// No save or delete in this class calls this, so a caller that needs a change on disk at once
    /// must do so.
    /// </summary>
    public static void Flush() => Store.Save();

    /// <summary>
    /// The store gets 1 or 0, while the cache keeps the bool itself.
    /// </summary>
    public static void SaveBool(string playerID, string propName, bool value) =>
        Save(mCachedBools, GetKeyName(playerID, propName, TYPE_BOOL), value, static (key, value) => Store.Set(key, value ? 1 : 0));

    /// <summary>
    /// The type of the value makes the helper expect an Action of string and int, and that picks
    /// the matching overload of Set.
    /// </summary>
    public static void SaveInt(string playerID, string propName, int value) =>
        Save(mCachedInts, GetKeyName(playerID, propName, TYPE_INT), value, Store.Set);

    public static void SaveLong(string playerID, string propName, long value) =>
        Save(mCachedLongs, GetKeyName(playerID, propName, TYPE_LONG), value, static (key, value) =>
        {
            // The cast keeps the lower 32 bits, which may turn out negative: 3000000000 is stored
            // as -1294967296 here and 0 in the high half.
            Store.Set(key + LowBits, (int)value);
            // The shift keeps the sign, so -1 is stored as -1 in both halves.
            Store.Set(key + HighBits, (int)(value >> 32));
        });

    public static void SaveFloat(string playerID, string propName, float value) =>
        Save(mCachedFloats, GetKeyName(playerID, propName, TYPE_FLOAT), value, Store.Set);

    public static void SaveString(string playerID, string propName, string value) =>
        Save(mCachedStrings, GetKeyName(playerID, propName, TYPE_STRING), value, Store.Set);

    /// <summary>
    /// The default goes through the same 1 or 0 as a saved value, and any stored number above 0
    /// counts as true.
    /// </summary>
    public static bool GetBool(string playerID, string propName, bool defaultValue) =>
        Get(mCachedBools, GetKeyName(playerID, propName, TYPE_BOOL), key => Store.GetInt(key, defaultValue ? 1 : 0) > 0);

    public static int GetInt(string playerID, string propName, int defaultValue) =>
        Get(mCachedInts, GetKeyName(playerID, propName, TYPE_INT), key => Store.GetInt(key, defaultValue));

    /// <summary>
    /// Joins the halves that SaveLong wrote. The low one goes through uint, since a negative int
    /// would otherwise fill the upper 32 bits with ones: with high 0 and low -1294967296 the result
    /// is 3000000000 again. The default is split in the same way, so it comes back whole when
    /// neither half is stored.
    /// </summary>
    public static long GetLong(string playerID, string propName, long defaultValue) =>
        Get(mCachedLongs, GetKeyName(playerID, propName, TYPE_LONG), key =>
            ((long)Store.GetInt(key + HighBits, (int)(defaultValue >> 32)) << 32) | (uint)Store.GetInt(key + LowBits, (int)defaultValue));

    public static float GetFloat(string playerID, string propName, float defaultValue) =>
        Get(mCachedFloats, GetKeyName(playerID, propName, TYPE_FLOAT), key => Store.GetFloat(key, defaultValue));

    public static string GetString(string playerID, string propName, string defaultValue) =>
        Get(mCachedStrings, GetKeyName(playerID, propName, TYPE_STRING), key => Store.GetText(key, defaultValue));

    public static void DeleteBool(string playerID, string propName) => Delete(mCachedBools, GetKeyName(playerID, propName, TYPE_BOOL));
    public static void DeleteInt(string playerID, string propName) => Delete(mCachedInts, GetKeyName(playerID, propName, TYPE_INT));
    public static void DeleteFloat(string playerID, string propName) => Delete(mCachedFloats, GetKeyName(playerID, propName, TYPE_FLOAT));
    public static void DeleteString(string playerID, string propName) => Delete(mCachedStrings, GetKeyName(playerID, propName, TYPE_STRING));

    /// <summary>
    /// Has its own body because the shared Delete would remove only the bare key, under which the
    /// store holds nothing for a long.
    /// </summary>
    public static void DeleteLong(string playerID, string propName)
    {
        var key = GetKeyName(playerID, propName, TYPE_LONG);
        Store.Delete(key + LowBits);
        Store.Delete(key + HighBits);
        // The cache knows the value by the key without a suffix.
        mCachedLongs.Value.Remove(key);
    }

    /// <summary>
    /// From here on the first argument is a string and not a cache, which selects the JSON helpers
    /// at the end of the class.
    /// </summary>
    public static void SaveVector2(string playerID, string propName, Vector2 value) => Save(playerID, propName, TYPE_VECTOR2, value);
    public static void SaveVector3(string playerID, string propName, Vector3 value) => Save(playerID, propName, TYPE_VECTOR3, value);
    public static void SaveQuaternion(string playerID, string propName, Quaternion value) => Save(playerID, propName, TYPE_QUATERNION, value);
    public static void SaveColor(string playerID, string propName, Color value) => Save(playerID, propName, TYPE_COLOR, value);
    public static void SaveBoolArray(string playerID, string propName, bool[] value) => Save(playerID, propName, TYPE_BOOL_ARRAY, value);
    public static void SaveIntArray(string playerID, string propName, int[] value) => Save(playerID, propName, TYPE_INT_ARRAY, value);
    public static void SaveFloatArray(string playerID, string propName, float[] value) => Save(playerID, propName, TYPE_FLOAT_ARRAY, value);
    public static void SaveStringArray(string playerID, string propName, string[] value) => Save(playerID, propName, TYPE_STRING_ARRAY, value);
    public static void SaveVector2Array(string playerID, string propName, Vector2[] value) => Save(playerID, propName, TYPE_VECTOR2_ARRAY, value);
    public static void SaveVector3Array(string playerID, string propName, Vector3[] value) => Save(playerID, propName, TYPE_VECTOR3_ARRAY, value);
    public static void SaveQuaternionArray(string playerID, string propName, Quaternion[] value) => Save(playerID, propName, TYPE_QUATERNION_ARRAY, value);
    /// <summary>
    /// The element type of the array picks between the two overloads. This one writes under the
    /// color key, which GetColorArray reads.
    /// </summary>
    public static void SaveQuaternionArray(string playerID, string propName, Color[] value) => Save(playerID, propName, TYPE_COLOR_ARRAY, value);

    /// <summary>
    /// The type name must be the one that the matching save uses, or the lookup misses and the
    /// default comes back.
    /// </summary>
    public static Vector2 GetVector2(string playerID, string propName, Vector2 defaultValue) => Get(playerID, propName, TYPE_VECTOR2, defaultValue);
    public static Vector3 GetVector3(string playerID, string propName, Vector3 defaultValue) => Get(playerID, propName, TYPE_VECTOR3, defaultValue);
    public static Quaternion GetQuaternion(string playerID, string propName, Quaternion defaultValue) => Get(playerID, propName, TYPE_QUATERNION, defaultValue);
    public static Color GetColor(string playerID, string propName, Color defaultValue) => Get(playerID, propName, TYPE_COLOR, defaultValue);
    /// <summary>
    /// The array getters take no default: a missing, empty or null entry gives an empty array,
    /// never null.
    /// </summary>
    public static bool[] GetBoolArray(string playerID, string propName) => Get<bool[]>(playerID, propName, TYPE_BOOL_ARRAY, []);
    public static int[] GetIntArray(string playerID, string propName) => Get<int[]>(playerID, propName, TYPE_INT_ARRAY, []);
    public static float[] GetFloatArray(string playerID, string propName) => Get<float[]>(playerID, propName, TYPE_FLOAT_ARRAY, []);
    public static string[] GetStringArray(string playerID, string propName) => Get<string[]>(playerID, propName, TYPE_STRING_ARRAY, []);
    public static Vector2[] GetVector2Array(string playerID, string propName) => Get<Vector2[]>(playerID, propName, TYPE_VECTOR2_ARRAY, []);
    public static Vector3[] GetVector3Array(string playerID, string propName) => Get<Vector3[]>(playerID, propName, TYPE_VECTOR3_ARRAY, []);
    public static Quaternion[] GetQuaternionArray(string playerID, string propName) => Get<Quaternion[]>(playerID, propName, TYPE_QUATERNION_ARRAY, []);
    public static Color[] GetColorArray(string playerID, string propName) => Get<Color[]>(playerID, propName, TYPE_COLOR_ARRAY, []);

    /// <summary>
    /// There is no cache to clear for the JSON types, so removing the stored text is enough.
    /// </summary>
    public static void DeleteVector2(string playerID, string propName) => Delete(playerID, propName, TYPE_VECTOR2);
    public static void DeleteVector3(string playerID, string propName) => Delete(playerID, propName, TYPE_VECTOR3);
    public static void DeleteQuaternion(string playerID, string propName) => Delete(playerID, propName, TYPE_QUATERNION);
    public static void DeleteColor(string playerID, string propName) => Delete(playerID, propName, TYPE_COLOR);
    public static void DeleteBoolArray(string playerID, string propName) => Delete(playerID, propName, TYPE_BOOL_ARRAY);
    public static void DeleteIntArray(string playerID, string propName) => Delete(playerID, propName, TYPE_INT_ARRAY);
    public static void DeleteFloatArray(string playerID, string propName) => Delete(playerID, propName, TYPE_FLOAT_ARRAY);
    public static void DeleteStringArray(string playerID, string propName) => Delete(playerID, propName, TYPE_STRING_ARRAY);
    public static void DeleteVector2Array(string playerID, string propName) => Delete(playerID, propName, TYPE_VECTOR2_ARRAY);
    public static void DeleteVector3Array(string playerID, string propName) => Delete(playerID, propName, TYPE_VECTOR3_ARRAY);
    public static void DeleteQuaternionArray(string playerID, string propName) => Delete(playerID, propName, TYPE_QUATERNION_ARRAY);
    public static void DeleteColorArray(string playerID, string propName) => Delete(playerID, propName, TYPE_COLOR_ARRAY);

    /// <summary>
    /// The type part of the key is the full name of T, so for int it is "System.Int32". Moving or
    /// renaming T changes the key.
    /// </summary>
    public static void DeleteObject<T>(string playerID, string propName) => Delete(playerID, propName, $"{typeof(T)}");
    /// <summary>
    /// The same name with "List" in front, so for int it is "ListSystem.Int32", and an object and a
    /// list of one name stay apart.
    /// </summary>
    public static void DeleteObjectList<T>(string playerID, string propName) => Delete(playerID, propName, $"List{typeof(T)}");

    private static void Save<T>(PerHost<Dictionary<string, T>> cache, string key, T value, Action<string, T> store)
    {
        // The store comes first: if it throws, the cache keeps its former value and does not run
        // ahead of the store.
        store(key, value);
        cache.Value[key] = value;
    }

    private static T Get<T>(PerHost<Dictionary<string, T>> cache, string key, Func<string, T> read)
    {
        // On a miss the result of read is cached even when it is only the default. The first
        // default asked for then answers later calls, whatever default they bring, until the key
        // is saved or deleted: GetInt with 5 and then with 9 gives 5 twice.
        if (!cache.Value.TryGetValue(key, out var value))
            cache.Value[key] = value = read(key);
        return value;
    }

    private static void Delete<T>(PerHost<Dictionary<string, T>> cache, string key)
    {
        Store.Delete(key);
        // Without this the next read would still find the deleted value in memory.
        cache.Value.Remove(key);
    }

    /// <summary>
    /// Skips the caches, so the whole value is serialized at each save. A null is written as the
    /// text "null", which Get turns into the default.
    /// </summary>
    private static void Save<T>(string playerID, string propName, string type, T value) =>
        Store.Set(GetKeyName(playerID, propName, type), JsonHelper.Serialize(value));

    /// <summary>
    /// Missing or empty text gives the default without parsing, and so does text that parses to
    /// null. Malformed text is not caught, so its JsonException reaches the caller. Each call
    /// parses anew, so changing a returned array does not change what is stored.
    /// </summary>
    private static T Get<T>(string playerID, string propName, string type, T defaultValue) =>
        Store.GetText(GetKeyName(playerID, propName, type)) is { Length: > 0 } text ? JsonHelper.Deserialize<T>(text) ?? defaultValue : defaultValue;

    private static void Delete(string playerID, string propName, string type) => EncryPlayerPrefs.DeleteKey(GetKeyName(playerID, propName, type));
}
