/*
 * Sends real requests to a small server on this machine and checks what arrives and what comes
 * back. The server answers with the method, content type, X-Key header and body that it received,
 * so a test can read the request in the answer. Serve runs in the background from the constructor
 * until Dispose closes the listener. Wait steps the host until a request is done. One test sends a
 * game command instead, to see that it doesn't follow a redirect.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;
using Engine.Desktop;
using WebRequest = Engine.WebRequest;

namespace Tests.Engine;

public sealed class WebTests : IDisposable
{
    private readonly HttpListener server = new();
    private readonly string address;
    private readonly DesktopWebClient web = new();
    private readonly Host host;

    public WebTests()
    {
        // Port 0 lets the system choose a free port. The listener is disposed before the server
        // takes over the same number.
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/";
        }
        server.Prefixes.Add(address);
        server.Start();
        _ = Serve();
        host = new Host(new HostOptions { Web = web });
    }

    /// <summary>
    /// Closing the server comes last. It makes the waiting GetContextAsync throw, and that ends
    /// Serve.
    /// </summary>
    public void Dispose()
    {
        host.Dispose();
        web.Dispose();
        server.Close();
    }

    /// <summary>Answers with what it got; under "/missing" with a 404, and under "/moved" with a redirect.</summary>
    private async Task Serve()
    {
        while (server.IsListening)
            try
            {
                var call = await server.GetContextAsync();
                var body = await new StreamReader(call.Request.InputStream).ReadToEndAsync();
                var path = call.Request.Url!.AbsolutePath;
                // Status 307 asks for the same method and body at the new address, so a client
                // that followed it would send the body on.
                call.Response.StatusCode = path == "/missing" ? 404 : path.StartsWith("/moved", StringComparison.Ordinal) ? 307 : 200;
                call.Response.RedirectLocation = address;
                call.Response.Close(
                    Encoding.UTF8.GetBytes($"{call.Request.HttpMethod} {call.Request.ContentType} {call.Request.Headers["X-Key"]} {body}"), false);
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
    }

    /// <summary>
    /// Gives a request at least five seconds. It must not be done on entry, since results are only
    /// handed over later, and the host is stepped in each round.
    /// </summary>
    private WebRequest Wait(WebRequest request)
    {
        Assert.False(request.IsDone);
        for (var i = 0; i < 500 && !request.IsDone; i++)
        {
            Thread.Sleep(10);
            host.Step(1 / 60f);
        }
        Assert.True(request.IsDone);
        return request;
    }

    [Fact]
    public void Requests_carry_bodies_and_headers()
    {
        // The three spaces stand between the method and an empty content type, header and body.
        Assert.Equal("GET   ", Wait(web.Get(address)).Text);
        // The fields keep the order given. A space becomes %20, and "&" becomes %26 so that it
        // does not split the form.
        Assert.Equal("POST application/x-www-form-urlencoded  b=1%202&a=%26", Wait(web.Post(address, [("b", "1 2"), ("a", "&")])).Text);
        Assert.Equal(
            "POST text/plain k x",
            Wait(web.Post(address, "x"u8.ToArray(), new Dictionary<string, string> { ["Content-Type"] = "text/plain", ["X-Key"] = "k" })).Text);
    }

    [Fact]
    public void Only_a_request_without_a_body_follows_a_redirect()
    {
        Assert.Equal("GET   ", Wait(web.Get(address + "moved")).Text);
        Assert.Equal("Status 307", Wait(web.Post(address + "moved", [("key", "secret")])).Error);
    }

    [Fact]
    public void A_command_follows_no_redirect()
    {
        // The fixture's Dispose calls this a second time, so the host has to bear that.
        host.Dispose();
        using var game = new Net.NetGame(new() { Start = new() { Server = address + "moved" } });
        game.StartCommands();
        Net.NetGame.Network.FetchServerTime();
        game.Settle();
        Assert.Contains("307", game.Faults[0]);
    }

    [Theory]
    [InlineData("")]
    [InlineData("no address")]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("missing")]
    public void What_fails_ends_with_an_error_and_no_exception(string to)
    {
        // The port is only known at run time and attributes need constants, so "missing" is
        // completed here.
        var request = Wait(web.Get(to == "missing" ? address + to : to));
        Assert.False(string.IsNullOrEmpty(request.Error));
        // The server does send a body with its 404, but a failed request must not pass it on.
        Assert.Empty(request.Bytes);
    }
}
