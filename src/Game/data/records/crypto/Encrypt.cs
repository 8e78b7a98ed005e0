/*
 * Turns text into Base64 of AES-CBC ciphertext and back. Both directions take the key from Create
 * and the IV from the build settings, so a text opens only with the pass phrase and PHRASE_IV it
 * was written with.
 */
using System.Security.Cryptography;
using System.Text;

/// <summary>Texts encrypted with a pass phrase, as Base64.</summary>
public static class Encrypt
{
    private const int keysize = 256;

    /// <summary>
    /// Must come to 16 bytes in UTF-8, the AES block size, or the CBC calls throw.
    /// </summary>
    private static byte[] initVector => Encoding.UTF8.GetBytes(BuildSettings.Get("PHRASE_IV"));

    public static string EncryptString(string plainText, string passPhrase)
    {
        using var aes = Create(passPhrase);
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), initVector));
    }

    public static string DecryptString(string cipherText, string passPhrase)
    {
        using var aes = Create(passPhrase);
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(cipherText), initVector));
    }

    private static Aes Create(string passPhrase)
    {
        var aes = Aes.Create();
        using var derived = new PasswordDeriveBytes(passPhrase, null);
#pragma warning disable CS0618 // Texts that were encrypted before need this very derivation.
        aes.Key = derived.GetBytes(keysize / 8);
#pragma warning restore CS0618
        return aes;
    }
}
