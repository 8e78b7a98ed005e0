/*
 * Tells whether text is Base64 by decoding it; the bytes stay null unless that succeeds.
 */
using System.Buffers;

namespace Quarvel.Air.Utility;

public static class QZ_Base64Utility
{
    private static readonly SearchValues<char> base64CodeArray =
        SearchValues.Create("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=");

    public static bool IsBase64(string? base64Str) => IsBase64(base64Str, out _);

    /// <summary>Tests and decodes. Of a data URL, only the part behind its comma counts.</summary>
    public static bool IsBase64(string? base64Str, out byte[]? bytes)
    {
        bytes = null;
        if (string.IsNullOrEmpty(base64Str))
            return false;

        var code = base64Str.Contains(',') ? base64Str.Split(',')[1] : base64Str;
        // Convert skips white space, so this check is what rejects it; misplaced padding fails
        // only in the decoding.
        if (code.Length % 4 != 0 || code.AsSpan().ContainsAnyExcept(base64CodeArray))
            return false;

        // Three bytes for four characters is the most: "QQ==" fills 1 of 3, and the rest is cut
        // off below.
        var decoded = new byte[code.Length / 4 * 3];
        if (!Convert.TryFromBase64String(code, decoded, out var length))
            return false;

        bytes = decoded[..length];
        return true;
    }
}
