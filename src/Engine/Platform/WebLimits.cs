namespace Engine;

/// <summary>What a request may ask for: it fails when it takes longer, however steadily its bytes come, or when its answer is larger.</summary>
/// <param name="Seconds">Engine time, from the call.</param>
public sealed record WebLimits(float Seconds, int Bytes)
{
    public const string TooSlow = "The answer takes too long", TooLarge = "The answer is too large";

    /// <exception cref="IOException">There are more bytes than allowed.</exception>
    public void Check(long bytes)
    {
        if (bytes > Bytes)
            throw new IOException(TooLarge);
    }

    /// <inheritdoc cref="Check"/>
    public async Task<byte[]> ReadAll(Stream body, CancellationToken stop)
    {
        var all = new MemoryStream();
        var buffer = new byte[16384];
        while (await body.ReadAsync(buffer, stop).ConfigureAwait(false) is var count and > 0)
        {
            Check(all.Length + count);
            all.Write(buffer, 0, count);
        }
        return all.ToArray();
    }
}
