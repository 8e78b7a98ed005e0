/*
 * Runs each request as a background task and reports its outcome from Step. Send wraps the request
 * in a Transfer and starts Carry, which fills in Body or Error and then sets Done. Step looks
 * through the running transfers, passes on their progress, and answers, fails or drops the
 * finished ones. The background task leaves the request's answer and failure to Step, so those
 * come on the thread that calls it.
 */
namespace Engine.Desktop;

/// <summary>Carries web requests in the background and hands over at the start of a frame what has arrived.</summary>
public sealed class DesktopWebClient : WebClient, IDisposable
{
    /// <summary>
    /// The longest silence allowed, not the longest transfer: each chunk that arrives starts it
    /// anew.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly List<Transfer> running = [];

    /// <summary>Ends when all that was sent so far has arrived or failed.</summary>
    internal Task Workers => Task.WhenAll(running.Select(static transfer => transfer.Work));

    /// <summary>
    /// Asks the transfers to stop but doesn't wait for them.
    /// </summary>
    public void Dispose()
    {
        foreach (var transfer in running)
            transfer.Stop.Cancel();
    }

    protected override WebRequest Send(WebRequest request)
    {
        var transfer = new Transfer(request);
        running.Add(transfer);
        transfer.Work = Task.Run(() => Carry(transfer));
        return request;
    }

    protected override void Step()
    {
        // Backwards, so that removing an entry doesn't shift those still to be visited.
        for (var i = running.Count - 1; i >= 0; i--)
        {
            var transfer = running[i];
            transfer.Request.Progress = transfer.Progress;
            // An abandoned request is cancelled and forgotten, with neither an answer nor a
            // failure, even if it has just finished.
            if (transfer.Request.IsAbandoned)
                transfer.Stop.Cancel();
            else if (!transfer.Done)
                continue;
            else if (transfer.Error != null)
                transfer.Request.Fail(transfer.Error);
            else
                transfer.Request.Answer(transfer.Body);
            running.RemoveAt(i);
        }
    }

    private async Task Carry(Transfer transfer)
    {
        try
        {
            // Covers the wait for Http.Send; Read renews it from then on.
            transfer.Stop.CancelAfter(Patience);
            using var message = transfer.Request.ToMessage();
            using var answer = await Http.Send(message, transfer.Stop.Token);
            if (!answer.IsSuccessStatusCode)
                transfer.Error = $"Status {(int)answer.StatusCode}";
            else
                transfer.Body = await Read(answer.Content, transfer);
        }
        catch (OperationCanceledException)
        {
            transfer.Error = $"Nothing arrived for {Patience.TotalSeconds:0} seconds";
        }
        catch (Exception exception)
            when (exception is HttpRequestException or IOException or FormatException or InvalidOperationException or NotSupportedException)
        {
            transfer.Error = exception.Message;
        }
        finally
        {
            // Set last: the field is volatile, so once Step sees it true, it also sees the Body or
            // Error written before.
            transfer.Done = true;
        }
    }

    private static async Task<byte[]> Read(HttpContent content, Transfer transfer)
    {
        using var body = new MemoryStream();
        await using var stream = await content.ReadAsStreamAsync(transfer.Stop.Token);
        var buffer = new byte[81920];
        while (await stream.ReadAsync(buffer, transfer.Stop.Token) is var count and > 0)
        {
            // Checked with the new chunk counted in, before that chunk is stored.
            transfer.Request.Limits?.Check(body.Length + count);
            body.Write(buffer, 0, count);
            transfer.Stop.CancelAfter(Patience);
            // Without a stated length the progress stays 0; with one, 25000 of 100000 bytes give
            // 0.25.
            if (content.Headers.ContentLength is > 0 and var length)
                transfer.Progress = body.Length / (float)length;
        }
        return body.ToArray();
    }

    private sealed class Transfer(WebRequest request)
    {
        public readonly WebRequest Request = request;
        public readonly CancellationTokenSource Stop = new();
        /// <summary>
        /// Completed from the start, so that Workers never meets a null before Send puts the real
        /// task here.
        /// </summary>
        public Task Work = Task.CompletedTask;
        public byte[] Body = [];
        public string? Error;
        public volatile float Progress;
        public volatile bool Done;
    }
}
