/*
 * Encrypts and decrypts byte arrays with DES in CBC mode. Each call builds a fresh cipher in
 * Create, which reads both settings and passes them through ConvertKey, so the settings hold
 * shifted text and not the key and IV themselves.
 */
using System.Security.Cryptography;
using System.Text;

/// <summary>Encrypts the CSV sheets. The tool that makes them needs the same settings.</summary>
public static class QZ_CryptoUtility
{
    private const int KeyOffset = 20;
    private const int IVOffset = 19;

    public static byte[] keyCode => Encoding.UTF8.GetBytes(BuildSettings.Get("SHEET_KEY"));

    public static byte[] IVCode => Encoding.UTF8.GetBytes(BuildSettings.Get("SHEET_IV"));

    /// <summary>Lowers each character and then swaps the case of letters.</summary>
    public static string ConvertKey(string str, int offset) => string.Concat(str.Select(c =>
    {
        // With offset 20, 'u' (117) becomes 'a' (97) and then 'A'.
        var lowered = (char)(c - offset);
        return char.IsAsciiLetterUpper(lowered) ? char.ToLowerInvariant(lowered) : char.ToUpperInvariant(lowered);
    }));

    public static byte[] Encrypt(byte[] data)
    {
        using var des = Create();
        return des.EncryptCbc(data, des.IV);
    }

    public static byte[] Decrypt(byte[] data)
    {
        using var des = Create();
        return des.DecryptCbc(data, des.IV);
    }

    private static DES Create()
    {
        var des = DES.Create();
        // DES takes exactly 8 bytes, so the converted key and IV must each be 8 bytes in UTF-8.
        des.Key = Convert(keyCode, KeyOffset);
        des.IV = Convert(IVCode, IVOffset);
        return des;
    }

    private static byte[] Convert(byte[] source, int offset) => Encoding.UTF8.GetBytes(ConvertKey(Encoding.UTF8.GetString(source), offset));
}
