/*
 * Builds the replies that path handlers return. Text and Json encode their content as UTF-8 and go
 * through Bytes, which answers 200 with a media type.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;

namespace StandIns;

/// <summary>What the handler of a path answers.</summary>
public static class ServerReply
{
    public static HttpResponseMessage Status(HttpStatusCode status) => new(status);

    public static HttpResponseMessage Bytes(byte[] body, string mediaType) =>
        new(HttpStatusCode.OK) { Content = new ByteArrayContent(body) { Headers = { ContentType = new MediaTypeHeaderValue(mediaType) } } };

    public static HttpResponseMessage Text(string body) => Bytes(Encoding.UTF8.GetBytes(body), "text/plain");

    /// <summary>
    /// Property names are written as declared, so callers must spell them as the client reads them.
    /// </summary>
    public static HttpResponseMessage Json(object body) => Bytes(JsonSerializer.SerializeToUtf8Bytes(body), "application/json");
}
