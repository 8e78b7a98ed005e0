namespace Engine;

/// <summary>A request that is polled on the main thread. It never throws: what goes wrong becomes <see cref="Error"/>.</summary>
public sealed class WebRequest
{
    public required string Address { get; init; }

    /// <summary>None for a GET.</summary>
    public byte[]? Body { get; init; }
    public IReadOnlyDictionary<string, string>? Headers { get; init; }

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
}

/// <summary>Carries web requests. This one answers nothing: every request fails in the next frame.</summary>
public class WebClient
{
    private readonly List<WebRequest> waiting = [];

    public WebRequest Get(string address, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(new WebRequest { Address = address, Headers = headers });

    public WebRequest Post(string address, byte[] body, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(new WebRequest { Address = address, Body = body, Headers = headers });

    /// <summary>Posts form fields in the given order.</summary>
    public WebRequest Post(string address, IEnumerable<(string Name, string Value)> fields) =>
        Post(address, System.Text.Encoding.UTF8.GetBytes(string.Join('&', fields.Select(field =>
            $"{Uri.EscapeDataString(field.Name)}={Uri.EscapeDataString(field.Value)}"))));

    protected virtual WebRequest Send(WebRequest request)
    {
        waiting.Add(request);
        return request;
    }

    /// <summary>Once a frame, on the main thread: hands over what has arrived.</summary>
    protected internal virtual void Step()
    {
        foreach (var request in waiting)
            request.Fail("No connection");
        waiting.Clear();
    }
}
