/*
 * Turns texts into Base64 of their AES-encrypted UTF-8 bytes, and back. The overloads without a
 * key use Key, which MakeKey derives from two build settings on first use. Create sets up the
 * cipher for both directions, so both treat a key alike.
 */
using System.Security.Cryptography;
using System.Text;

namespace VeskarUtils;

/// <summary>Texts encrypted with a key of 32 characters, as Base64.</summary>
public static class AESEncryption
{
    private const int KeyLength = 32;

    /// <summary>
    /// PublicationOnly does not keep an exception, so a failed MakeKey is tried again at the next
    /// access.
    /// </summary>
    private static readonly Lazy<string> _Key = new(MakeKey, LazyThreadSafetyMode.PublicationOnly);

    /// <summary>Put together from two tables of the settings.</summary>
    public static string Key => _Key.Value;

    public static string Encrypt(string Data) => Encrypt(Data, Key);

    public static string Decrypt(string Data) => Decrypt(Data, Key);

    public static string Encrypt(string Data, string Key)
    {
        using var aes = Create(Key);
        return Convert.ToBase64String(aes.EncryptEcb(Encoding.UTF8.GetBytes(Data), PaddingMode.PKCS7));
    }

    public static string Decrypt(string Data, string Key)
    {
        using var aes = Create(Key);
        return Encoding.UTF8.GetString(aes.DecryptEcb(Convert.FromBase64String(Data), PaddingMode.PKCS7));
    }

    private static Aes Create(string key)
    {
        var aes = Aes.Create();
        // A shorter key is filled up with spaces, 16 characters by 16 of them; beyond 32 bytes it
        // is cut.
        aes.Key = Encoding.UTF8.GetBytes(key.PadRight(KeyLength))[..KeyLength];
        return aes;
    }

    private static string MakeKey()
    {
        var inner = Convert.FromHexString(BuildSettings.Get("AES_INNER"));
        var magic = Convert.FromHexString(BuildSettings.Get("AES_MAGIC"));
        var digest = MD5.HashData([.. inner.Select((part, i) => (byte)(part ^ magic[i % magic.Length]))]);
        // Each byte takes in its next one, still unchanged, and the last stays: 1, 2, 3 would
        // become 3, 1, 3.
        for (var i = 0; i + 1 < digest.Length; i++)
            digest[i] ^= digest[i + 1];
        return Encoding.UTF8.GetString(digest);
    }
}
