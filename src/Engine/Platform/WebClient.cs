namespace Engine;

/// <summary>Carries web requests. This one has no network: every request for it fails in the next frame.</summary>
public class WebClient
{
    /// <summary>Requests to this address never reach the network: <see cref="Inside"/> answers them.</summary>
    public const string InsideAddress = "http://inside.invalid";

    internal const string NoConnection = "No connection";

    private readonly List<WebRequest> waiting = [];
    private readonly List<InsideTransfer> inside = [];
    private readonly List<(WebRequest Request, double Due)> limited = [];

    /// <summary>The server within the process. It gets a request on the main thread, in the frame after the call.</summary>
    public HttpMessageHandler? Inside { get; init; }

    public static bool IsInside(string address) =>
        address.StartsWith(InsideAddress, StringComparison.OrdinalIgnoreCase) && address.AsSpan(InsideAddress.Length) is [] or ['/' or '?', ..];

    public WebRequest Get(string address, IReadOnlyDictionary<string, string>? headers = null, WebLimits? limits = null) =>
        Start(new WebRequest { Address = address, Headers = headers, Limits = limits });

    public WebRequest Post(string address, byte[] body, IReadOnlyDictionary<string, string>? headers = null, WebLimits? limits = null) =>
        Start(new WebRequest { Address = address, Body = body, Headers = headers, Limits = limits });

    /// <summary>Posts form fields in the given order.</summary>
    public WebRequest Post(string address, IEnumerable<(string Name, string Value)> fields, WebLimits? limits = null) =>
        Post(address, System.Text.Encoding.UTF8.GetBytes(string.Join('&', fields.Select(field =>
            $"{Uri.EscapeDataString(field.Name)}={Uri.EscapeDataString(field.Value)}"))), limits: limits);

    protected virtual WebRequest Send(WebRequest request)
    {
        waiting.Add(request);
        return request;
    }

    /// <summary>Once a frame, on the main thread: hands over what has arrived.</summary>
    protected internal virtual void Step()
    {
        foreach (var request in waiting)
            request.Fail(NoConnection);
        waiting.Clear();
    }

    internal void StepInside()
    {
        for (var i = 0; i < inside.Count; i++)
            if (inside[i].Step())
                inside.RemoveAt(i--);
    }

    internal void StepLimits(double now)
    {
        for (var i = limited.Count - 1; i >= 0; i--)
        {
            var (request, due) = limited[i];
            if (!request.IsDone && now > due)
            {
                request.Fail(WebLimits.TooSlow);
                request.Abandon();
            }
            if (request.IsDone)
                limited.RemoveAt(i);
        }
    }

    private WebRequest Start(WebRequest request)
    {
        if (request.Limits is { } limits)
            limited.Add((request, Host.Current.Clock.Exact + limits.Seconds));
        if (!IsInside(request.Address))
            return Send(request);
        inside.Add(new InsideTransfer(request, Inside));
        return request;
    }
}
