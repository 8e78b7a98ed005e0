using System.Net;
using System.Text.Json;

namespace StandIns;

/// <summary>
/// Answers in place of all servers: a table from path to handler. Any thread may call it. Handlers run one at a time, and never
/// touch <see cref="Host.Current"/>.
/// </summary>
public sealed class ServerStandIn : HttpMessageHandler, IOutside
{
    private const int KeptRequests = 1000;

    private readonly Lock gate = new();
    private readonly Dictionary<string, Func<ServerRequest, HttpResponseMessage>> paths = new(StringComparer.OrdinalIgnoreCase);
    private readonly HashSet<string> secretPaths = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<(string Path, ServerScript Script)> scripts = [];
    private readonly List<ServerRequest> requests = [];
    private readonly List<(double Due, HttpResponseMessage Reply, TaskCompletionSource<HttpResponseMessage> Waiting)> delayed = [];
    private double now;

    public Manner Manner { get; set; }

    /// <summary>Engine seconds until an answer; with 0 it is there when the call returns.</summary>
    public float Delay { get; set; }

    /// <summary>The last thousand, the oldest first.</summary>
    public IReadOnlyList<ServerRequest> Requests
    {
        get
        {
            lock (gate)
                return [.. requests];
        }
    }

    /// <summary>Takes the place of an earlier handler of that path. One that can't read its request throws a <see cref="FormatException"/>.</summary>
    /// <param name="isSecret">Its requests stand in <see cref="Requests"/> without their bodies.</param>
    public void Map(string path, Func<ServerRequest, HttpResponseMessage> handler, bool isSecret = false)
    {
        lock (gate)
        {
            paths[path] = handler;
            if (isSecret)
                secretPaths.Add(path);
        }
    }

    /// <summary>Puts one of <see cref="ServerScripts"/> in place of the path's next answers.</summary>
    public void Script(string path, ServerScript script, int times = 1)
    {
        lock (gate)
            scripts.AddRange(Enumerable.Repeat((path, script), times));
    }

    public void Step()
    {
        lock (gate)
        {
            now = Host.Current.Clock.Exact;
            for (var i = 0; i < delayed.Count; i++)
                if (delayed[i] is var (due, reply, waiting) && due <= now)
                {
                    delayed.RemoveAt(i--);
                    waiting.TrySetResult(reply);
                }
        }
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage message, CancellationToken cancel)
    {
        var request = ServerRequest.From(message);
        var waiting = new TaskCompletionSource<HttpResponseMessage>(TaskCreationOptions.RunContinuationsAsynchronously);
        lock (gate)
        {
            if (requests.Count == KeptRequests)
                requests.RemoveAt(0);
            requests.Add(secretPaths.Contains(request.Path) ? request with { Body = [] } : request);
            if (Manner != Manner.Silent)
            {
                var reply = Manner == Manner.Fails ? ServerReply.Status(HttpStatusCode.InternalServerError) : Scripted(request);
                if (Delay <= 0)
                    return Task.FromResult(reply);
                delayed.Add((now + Delay, reply, waiting));
            }
        }
        cancel.Register(() => waiting.TrySetCanceled(cancel));
        return waiting.Task;
    }

    private HttpResponseMessage Scripted(ServerRequest request)
    {
        var next = scripts.FindIndex(entry => entry.Path == request.Path);
        if (next < 0)
            return Answer(request);
        var script = scripts[next].Script;
        scripts.RemoveAt(next);
        return script(() => Answer(request));
    }

    private HttpResponseMessage Answer(ServerRequest request)
    {
        try
        {
            return paths.TryGetValue(request.Path, out var handler) ? handler(request) : ServerReply.Status(HttpStatusCode.NotFound);
        }
        catch (Exception exception) when (exception is FormatException or JsonException)
        {
            return ServerReply.Status(HttpStatusCode.BadRequest);
        }
    }
}
