using System.IO.Compression;
using System.Net;

namespace StandIns;

/// <summary>What a test puts in place of an answer. The server does what was asked only if <paramref name="usual"/> is called.</summary>
public delegate HttpResponseMessage ServerScript(Func<HttpResponseMessage> usual);

/// <summary>The ways in which a server goes wrong, for <see cref="ServerStandIn.Script"/>.</summary>
public static class ServerScripts
{
    public static ServerScript Status(HttpStatusCode status) => _ => ServerReply.Status(status);

    public static ServerScript Body(string text) => _ => ServerReply.Text(text);

    /// <summary>It does what was asked, and the line breaks halfway through the answer.</summary>
    public static ServerScript CutOff => static usual => Streaming(new BadLine(BodyOf(usual()), drips: false));

    /// <summary>It does what was asked, and the answer goes on halfway with a blank now and then.</summary>
    public static ServerScript Dripping => static usual => Streaming(new BadLine(BodyOf(usual()), drips: true));

    public static ServerScript Gzip => static usual =>
    {
        var zipped = new MemoryStream();
        using (var zip = new GZipStream(zipped, CompressionMode.Compress))
            zip.Write(BodyOf(usual()));
        var reply = ServerReply.Bytes(zipped.ToArray(), "text/plain");
        reply.Content.Headers.ContentEncoding.Add("gzip");
        return reply;
    };

    private static byte[] BodyOf(HttpResponseMessage reply)
    {
        var body = new MemoryStream();
        reply.Content.ReadAsStream().CopyTo(body);
        return body.ToArray();
    }

    private static HttpResponseMessage Streaming(Stream body) => new(HttpStatusCode.OK) { Content = new StreamContent(body) };

    private sealed class BadLine(byte[] body, bool drips) : MemoryStream(body, 0, body.Length / 2)
    {
        // Longer than any client waits, and yet with an end, for a reader that a test has left behind.
        private int dropsLeft = drips ? 600 : 0;

        public override bool CanSeek => false;

        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancel = default)
        {
            if (Read(buffer.Span) is var count and > 0)
                return count;
            if (dropsLeft-- == 0)
                throw new IOException("The line has broken.");
            await Task.Delay(100, cancel).ConfigureAwait(false);
            buffer.Span[0] = (byte)' ';
            return 1;
        }
    }
}
