/*
 * Sends commands and downloads images off the main thread, and leaves the outcomes in queues that
 * Update empties one entry a frame. A command runs through encode, Fetch and decode to Receive; an
 * exception on that way is logged and becomes a RespondError reply, whereas a failed image is only
 * logged. The lists shared with the main thread are touched only under m_lock.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;

namespace TamselFramework;

/// <summary>The worker threads' half. Nothing here may touch the running host or a <see cref="PerHost{T}"/>.</summary>
public sealed partial class NetworkManager
{
    /// <param name="respondKey">None for an id that the registry doesn't know.</param>
    private async Task SendAsync(string url, ProtocolMessage cmd, string? respondKey, CancellationToken aborted)
    {
        var isJson = cmd.SendType == CmdSendType.Json;
        // Nothing was sent and no reply is queued, so the record stays in flight until Retire
        // gives it its time-out.
        if (encode(cmd) is not { } body)
            return;

        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, url) { Content = new ByteArrayContent(body) };
            if (isJson)
                request.Content.Headers.ContentType = new("application/json");
            else
                request.Headers.Add("Marlovane-Proto", cmd.JSONKEY_REQUEST);
            // An answer without a body to read, such as status 204, queues nothing either. An
            // unreadable one throws, to end as a RespondError below.
            if (await Fetch(request, aborted) is { } answer)
                Receive(decode(Encoding.UTF8.GetString(answer), isJson, respondKey) ?? throw new FormatException($"The reply to {cmd.Id} can't be read."));
        }
        catch (Exception exception)
        {
            // Our own abort makes the request fail too, and the command has had its answer then.
            if (aborted.IsCancellationRequested)
                return;
            log.Error($"respond:{exception.Message}");
            Receive(new JsonObject { ["CmdId"] = cmd.Id, ["Code"] = (int)CmdCode.RespondError });
        }
    }

    /// <summary>
    /// For JSON, the value under "JsonData" replaces the whole object if that key exists:
    /// {"JsonData":{"a":1}} is sent as {"a":1}.
    /// </summary>
    private byte[]? encode(ProtocolMessage cmd) => cmd.SendType == CmdSendType.Json
        ? Encoding.UTF8.GetBytes(CompactJson.Write(cmd.Json.TryGetPropertyValue("JsonData", out var data) ? data : cmd.Json))
        : m_Protobuf.Encode(cmd.JSONKEY_REQUEST, cmd.Json);

    /// <summary>
    /// Protobuf replies arrive as Base64 text; broken Base64 throws, which SendAsync catches.
    /// </summary>
    private JsonObject? decode(string body, bool isJson, string? respondKey) => isJson
        ? JsonReading.ParseObject(body)
        : m_Protobuf.Decode(respondKey ?? "", Convert.FromBase64String(body));

    private void Receive(JsonObject reply)
    {
        // One lock covers both steps, so Retire can't time out a command whose matching reply is
        // already queued.
        lock (m_lock)
        {
            if (reply["HTTPUUID"].Text() is { } uuid)
                DisposeHttpObj(uuid);
            m_ReceiveCmd.Enqueue(reply);
        }
    }

    private void DisposeHttpObj(string uuid)
    {
        // The caller must hold m_lock. The record is only marked here; Retire removes it on the
        // main thread.
        if (m_InProgramHttp.Find(record => record.m_UUID == uuid) is not { } record)
            return;
        record.Dispose();
        m_DisposeHttpObj.Add(uuid);
    }

    private async Task GetUrlImageReceive(string url, Callback<byte[], string> callback)
    {
        try
        {
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(m_TimeOutTime));
            using var request = new HttpRequestMessage(HttpMethod.Get, url);
            if (await Fetch(request, patience.Token) is { } bytes)
                lock (m_lock)
                    m_UrlImageObjReceive.Enqueue(new UrlImageObject(request.RequestUri!.AbsoluteUri, bytes, callback));
        }
        catch (Exception exception)
        {
            log.Error($"GetImageError:{exception.Message}");
        }
        // This runs after a failure too, or GetUrlImage would ignore this address from then on.
        // Removing it after the image is queued keeps PendingCount from touching 0 in between.
        lock (m_lock)
            m_NormalHttpObj.Remove(url);
    }

    /// <summary>The body of an answer with status 200, none for another good status. A bad one throws.</summary>
    private async Task<byte[]?> Fetch(HttpRequestMessage request, CancellationToken aborted)
    {
        // The inside handler is shared by later requests, so the invoker must not dispose it.
        using var response = await (WebClient.IsInside(request.RequestUri!.OriginalString)
            ? new HttpMessageInvoker(inside ?? throw new HttpRequestException("No connection"), disposeHandler: false).SendAsync(request, aborted)
            : Http.Send(request, aborted));
        if (response.EnsureSuccessStatusCode().StatusCode != System.Net.HttpStatusCode.OK)
            return null;

        var stream = await response.Content.ReadAsStreamAsync(aborted);
        var isZipped = response.Content.Headers.ContentEncoding.Any(static encoding => encoding.Contains("gzip", StringComparison.OrdinalIgnoreCase));
        // Unpacking comes before ReadAll, which therefore reads the unpacked bytes.
        await using var body = isZipped ? new GZipStream(stream, CompressionMode.Decompress) : stream;
        return await ServerCall.Limits.ReadAll(body, aborted);
    }
}
