/*
 * Encrypts and decrypts bytes or text with AES in CBC mode. Each call ends in AES_Encrypt or
 * AES_Decrypt with an explicit password, which builds its own cipher from that password and the
 * build's key salt. The AES_ methods take the password bytes as they are, while the others hash
 * the password with SHA-256 first, so data must be read back by the same family that wrote it.
 */
using System.Security.Cryptography;
using System.Text;

/// <summary>
/// Encryption with a password, for bundles that ship with the game. The password and both salts are settings of the build.
/// </summary>
public static class EncryptUtility
{
    /// <summary>
    /// Changing any of these, or the salt, makes data encrypted earlier unreadable.
    /// </summary>
    private const int Iterations = 1000, KeyLength = 32, BlockLength = 16;

    /// <exception cref="InvalidOperationException">The build has no password.</exception>
    public static string GetRabbitHole() => BuildSettings.Get("BUNDLE_PASSWORD");

    public static byte[] GetKeyBytes() => Encoding.UTF8.GetBytes(GetRabbitHole());

    public static byte[] AES_Encrypt(byte[] bytes, byte[] passwordBytes)
    {
        using var aes = Cipher(passwordBytes);
        return aes.EncryptCbc(bytes, aes.IV);
    }

    /// <summary>
    /// A wrong password usually shows as a CryptographicException from the padding check.
    /// </summary>
    public static byte[] AES_Decrypt(byte[] bytes, byte[] passwordBytes)
    {
        using var aes = Cipher(passwordBytes);
        return aes.DecryptCbc(bytes, aes.IV);
    }

    public static byte[] AES_Encrypt(byte[] bytes) => AES_Encrypt(bytes, GetKeyBytes());

    public static byte[] AES_Decrypt(byte[] bytes) => AES_Decrypt(bytes, GetKeyBytes());

    public static byte[] Encrypt(byte[] bytes, string password) => AES_Encrypt(bytes, Hash(password));

    public static byte[] Decrypt(byte[] bytes, string password) => AES_Decrypt(bytes, Hash(password));

    public static byte[] Encrypt(byte[] bytes) => Encrypt(bytes, GetRabbitHole());

    public static byte[] Decrypt(byte[] bytes) => Decrypt(bytes, GetRabbitHole());

    public static string EncryptText(string input, string password) => Convert.ToBase64String(Encrypt(Encoding.UTF8.GetBytes(input), password));

    /// <summary>
    /// Input that is not Base64 throws a FormatException before any decryption.
    /// </summary>
    public static string DecryptText(string input, string password) => Encoding.UTF8.GetString(Decrypt(Convert.FromBase64String(input), password));

    public static string EncryptText(string input) => EncryptText(input, GetRabbitHole());

    public static string DecryptText(string input) => DecryptText(input, GetRabbitHole());

    private static byte[] Hash(string password) => SHA256.HashData(Encoding.UTF8.GetBytes(password));

    private static Aes Cipher(byte[] passwordBytes)
    {
        var salt = Encoding.UTF8.GetBytes(BuildSettings.Get("BUNDLE_KEY_SALT"));
        // Yields 48 bytes: the first 32 are the key, the last 16 the IV. Decryption derives the
        // same IV again, so the output doesn't carry it.
        var derived = Rfc2898DeriveBytes.Pbkdf2(passwordBytes, salt, Iterations, HashAlgorithmName.SHA1, KeyLength + BlockLength);
        var aes = Aes.Create();
        (aes.Key, aes.IV) = (derived[..KeyLength], derived[KeyLength..]);
        return aes;
    }
}
