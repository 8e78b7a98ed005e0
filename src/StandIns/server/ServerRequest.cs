/*
 * Holds a request as plain data after From has read the whole message. Text and Form are worked
 * out from Body at each use, so a copy with an emptied body has no form fields either.
 */
using System.Collections.Specialized;
using System.Text;
using System.Web;

namespace StandIns;

/// <summary>What has arrived at the stand-in server.</summary>
public sealed record ServerRequest(string Path, NameValueCollection Query, IReadOnlyDictionary<string, string> Headers, byte[] Body)
{
    public string Text => Encoding.UTF8.GetString(Body);

    /// <summary>The body as the fields of a form, in their order.</summary>
    public NameValueCollection Form => HttpUtility.ParseQueryString(Text);

    internal static ServerRequest From(HttpRequestMessage message)
    {
        using var body = new MemoryStream();
        message.Content?.ReadAsStream().CopyTo(body);
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        // Joins request and content headers in one table; the values "a" and "b" of one name
        // become "a,b".
        foreach (var (name, values) in message.Headers.Concat(message.Content?.Headers.AsEnumerable() ?? []))
            headers[name] = string.Join(",", values);
        return new ServerRequest(message.RequestUri!.AbsolutePath, HttpUtility.ParseQueryString(message.RequestUri.Query), headers, body.ToArray());
    }
}
