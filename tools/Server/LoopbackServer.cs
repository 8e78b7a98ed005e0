using System.Net;
using Engine;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Extensions;
using StandIns;

namespace Server;

/// <summary>The stand-in for all servers behind a socket. It listens on loopback only, because it believes whoever a request claims to be.</summary>
public sealed class LoopbackServer : IDisposable
{
    private const int LargestRequest = 10 << 20;

    private readonly Storage storage;
    private readonly WebApplication web;
    private readonly Action<string>? tell;

    /// <param name="folder">Where it keeps its state.</param>
    /// <param name="port">0 for any that is free.</param>
    /// <param name="tell">Hears path and status of each request, on the request's thread.</param>
    /// <exception cref="StartException">The port or the folder is in use.</exception>
    public LoopbackServer(string folder, int port = 0, Action<string>? tell = null)
    {
        this.tell = tell;
        storage = new Storage(folder);
        StandIn = ServerPaths.Create(storage);

        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Listen(IPAddress.Loopback, port);
            kestrel.Limits.MaxRequestBodySize = LargestRequest;
        });
        web = builder.Build();
        web.Run(Answer);
        try
        {
            Await(() => web.StartAsync());
        }
        catch (Exception exception) when (exception is IOException or System.Net.Sockets.SocketException)
        {
            Dispose();
            throw new StartException($"Port {port} is in use, or not allowed. Choose another with --port.", exception);
        }
    }

    /// <summary>What the game's <c>--server</c> takes.</summary>
    public string Address => web.Urls.Single();

    /// <summary>It has no frames here, so leave its delay at 0.</summary>
    public ServerStandIn StandIn { get; }

    /// <summary>Returns when the process is asked to end.</summary>
    public void WaitForEnd() => web.Lifetime.ApplicationStopping.WaitHandle.WaitOne();

    public void Dispose()
    {
        Await(() => web.StopAsync(new CancellationToken(canceled: true)));
        Await(() => web.DisposeAsync().AsTask());
        storage.Dispose();
    }

    /// <summary>On the pool, so that it needs nothing of the thread that waits.</summary>
    private static void Await(Func<Task> work) => Task.Run(work).GetAwaiter().GetResult();

    private async Task Answer(HttpContext call)
    {
        var body = new MemoryStream();
        await call.Request.Body.CopyToAsync(body, call.RequestAborted);
        using var request = new HttpRequestMessage(new HttpMethod(call.Request.Method), Address + call.Request.GetEncodedPathAndQuery());
        request.Content = new ByteArrayContent(body.ToArray());
        foreach (var (name, values) in call.Request.Headers)
            if (!request.Headers.TryAddWithoutValidation(name, values.ToString()))
                request.Content.Headers.TryAddWithoutValidation(name, values.ToString());

        using var reply = await new HttpMessageInvoker(StandIn, disposeHandler: false).SendAsync(request, call.RequestAborted);
        tell?.Invoke($"{call.Request.Path.ToUriComponent()} {(int)reply.StatusCode}");
        call.Response.StatusCode = (int)reply.StatusCode;
        foreach (var (name, values) in reply.Content.Headers)
            call.Response.Headers[name] = values.ToArray();
        await reply.Content.CopyToAsync(call.Response.Body, call.RequestAborted);
    }
}
