namespace Engine;

/// <summary>The way to the network, from any thread. It has no time limit of its own.</summary>
public static class Http
{
    private static readonly HttpClient withRedirects = Client(followsRedirects: true), withoutRedirects = Client(followsRedirects: false);

    /// <summary>Ends when the answer's headers are there. A request with a body follows no redirect, which could lead its secrets anywhere.</summary>
    public static Task<HttpResponseMessage> Send(HttpRequestMessage request, CancellationToken cancel) =>
        (request.Content == null ? withRedirects : withoutRedirects).SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel);

    private static HttpClient Client(bool followsRedirects) =>
        new(new SocketsHttpHandler { AllowAutoRedirect = followsRedirects }) { Timeout = Timeout.InfiniteTimeSpan };
}
