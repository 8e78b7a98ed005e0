/*
 * Carries one web request to a handler in the same process, one step at a time, until Step returns
 * true. Each call goes only as far as the finished tasks allow. The sent request and the reading
 * of its content are kept between calls, so neither is started twice.
 */
namespace Engine;

/// <summary>One request to the server within the process. It polls the server's tasks, so no other thread decides in which frame the answer comes.</summary>
internal sealed class InsideTransfer(WebRequest request, HttpMessageHandler? server)
{
    private readonly CancellationTokenSource stop = new();
    private Task<HttpResponseMessage>? answer;
    private Task<byte[]>? body;

    /// <returns>Whether it has ended.</returns>
    public bool Step()
    {
        if (request.IsAbandoned)
        {
            stop.Cancel();
            return true;
        }
        try
        {
            Advance();
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or FormatException or OperationCanceledException)
        {
            request.Fail(exception.Message);
        }
        return request.IsDone;
    }

    private void Advance()
    {
        if (server == null)
            throw new HttpRequestException(WebClient.NoConnection);
        answer ??= new HttpMessageInvoker(server, disposeHandler: false).SendAsync(request.ToMessage(), stop.Token);
        if (!answer.IsCompleted)
            return;
        // The task has ended, so this doesn't block. Unlike Result it throws the task's own
        // exception, not an AggregateException, which the filter in Step wouldn't match.
        var response = answer.GetAwaiter().GetResult();
        if (!response.IsSuccessStatusCode)
            throw new HttpRequestException($"Status {(int)response.StatusCode}");
        body ??= request.Limits?.ReadAll(response.Content.ReadAsStream(), stop.Token) ?? response.Content.ReadAsByteArrayAsync(stop.Token);
        if (body.IsCompleted)
            request.Answer(body.GetAwaiter().GetResult());
    }
}
