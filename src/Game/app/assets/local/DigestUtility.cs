/// <summary>
/// Shares the bundle cache's hash, so both give the same lowercase hex.
/// </summary>
public static class DigestUtility
{
    public static string MD5(byte[] content) => BundleCache.HashOf(content);
}
