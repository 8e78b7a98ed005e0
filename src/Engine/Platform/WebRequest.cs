using System.Net.Http.Headers;

namespace Engine;

/// <summary>A request that is polled on the main thread. It never throws: what goes wrong becomes <see cref="Error"/>.</summary>
public sealed class WebRequest
{
    public required string Address { get; init; }

    /// <summary>None for a GET.</summary>
    public byte[]? Body { get; init; }
    public IReadOnlyDictionary<string, string>? Headers { get; init; }
    public WebLimits? Limits { get; init; }

    public bool IsDone { get; private set; }
    public float Progress { get; set; }

    /// <summary>None when the answer is good.</summary>
    public string? Error { get; private set; }
    public byte[] Bytes { get; private set; } = [];
    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    /// <summary>Closed by its caller; the answer is ignored.</summary>
    public bool IsAbandoned { get; private set; }

    public void Abandon() => IsAbandoned = true;

    /// <summary>For the client that carries it.</summary>
    public void Answer(byte[] bytes) => (Bytes, Progress, IsDone) = (bytes, 1, true);

    public void Fail(string error) => (Error, IsDone) = (error, true);

    /// <summary>For the client that carries it. A body without headers is a form.</summary>
    public HttpRequestMessage ToMessage()
    {
        var message = new HttpRequestMessage(Body == null ? HttpMethod.Get : HttpMethod.Post, new Uri(Address, UriKind.Absolute));
        if (Body != null)
        {
            message.Content = new ByteArrayContent(Body);
            if (Headers == null)
                message.Content.Headers.ContentType = new MediaTypeHeaderValue("application/x-www-form-urlencoded");
        }
        foreach (var (name, value) in Headers ?? new Dictionary<string, string>())
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content?.Headers.TryAddWithoutValidation(name, value);
        return message;
    }
}
