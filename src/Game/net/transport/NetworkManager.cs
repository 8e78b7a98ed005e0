using System.Globalization;
using System.Text.Json.Nodes;

namespace TamselFramework;

/// <summary>
/// Carries commands to the server on worker threads, and hands their replies to the handlers on the main thread, one a frame.
/// This file is the main thread's half. Which command may go out when is decided by <see cref="VZ_NetworkHost"/>.
/// </summary>
public sealed partial class NetworkManager
{
    public const string SchemaAsset = "json/protos";

    private const float m_TimeOutTime = 30;

    private static readonly PerHost<NetworkManager> instance = new(static () => new NetworkManager());

    private readonly Dictionary<ServerType, string> m_ServerUrlDic = [];

    // What the worker threads share with the main thread. No handler runs under the lock.
    private readonly Lock m_lock = new();
    private readonly List<HttpObject> m_InProgramHttp = [];
    private readonly List<string> m_DisposeHttpObj = [];
    private readonly Queue<JsonObject> m_ReceiveCmd = [];
    private readonly Dictionary<string, Task> m_NormalHttpObj = [];
    private readonly Queue<UrlImageObject> m_UrlImageObjReceive = [];

    // Taken here, since the workers must not ask for the running host: it may have ended.
    private readonly Log log = Host.Current.Log;
    private readonly HttpMessageHandler? inside = Host.Current.Web.Inside;

    private readonly List<HttpObject> timedOut = [];
    private ProtobufCodec m_Protobuf = null!;
    private HandlerFactoryBase m_HandlerFactory = null!;
    private Component? host;
    private bool m_InitOk, m_InitNetworkOk;
    private long lastUuid;

    private NetworkManager() { }

    public static NetworkManager Instance => instance.Value;

    public bool InitOk => m_InitOk;

    /// <summary>The command that was last answered or timed out, for the developer panel.</summary>
    public (string Id, CmdCode Code)? LastReply { get; private set; }

    /// <summary>Null until <see cref="Init"/>.</summary>
    public HandlerFactoryBase HandlerFactory => m_HandlerFactory;

    /// <summary>The entries of all its lists together; 0 when nothing is under way.</summary>
    public int PendingCount
    {
        get
        {
            lock (m_lock)
                return m_InProgramHttp.Count + m_DisposeHttpObj.Count + m_ReceiveCmd.Count + m_NormalHttpObj.Count + m_UrlImageObjReceive.Count;
        }
    }

    /// <summary>Ends when the worker threads have done all that was sent so far. Without a window, frames pass faster than a thread starts.</summary>
    public Task Workers
    {
        get
        {
            lock (m_lock)
                return Task.WhenAll([.. m_InProgramHttp.Select(static record => record.Work), .. m_NormalHttpObj.Values]);
        }
    }

    /// <param name="gameServerUrl">Ends in "/": the command's id follows.</param>
    public void Init(string gameServerUrl, HandlerFactoryBase handlerFactory, Component hostComponent)
    {
        if (m_InitNetworkOk)
            return;
        host = hostComponent;
        m_HandlerFactory = handlerFactory;
        InitProtobuf();
        SetServerURL(ServerType.Game, gameServerUrl);
        m_InitOk = m_InitNetworkOk = true;
    }

    public void SetServerURL(ServerType server, string url) => m_ServerUrlDic[server] = url;

    /// <returns>True when the command was taken: it gets a reply or a time-out.</returns>
    public bool Send(ProtocolMessage cmd)
    {
        if (!m_ServerUrlDic.TryGetValue(cmd.Server, out var server))
        {
            GameDebug.LogError($"GameServer is NULL, pls SetServerURL First, ServerType:{cmd.Server}");
            return false;
        }
        if (!Host.Current.Device.NetworkReachable || !IsCanSendMulti(cmd))
            return false;

        var record = new HttpObject(cmd.Id, (++lastUuid).ToString(CultureInfo.InvariantCulture), m_TimeOutTime);
        cmd.uuid = record.m_UUID;
        new ArchiveO(cmd.Json).DoSomething(cmd);
        // Here and not with the reply: making a command reads the player's records.
        var respondKey = GetCmdById(cmd.Id)?.JSONKEY_RESPOND;
        lock (m_lock)
            m_InProgramHttp.Add(record);
        record.Work = Task.Run(() => SendAsync(server + cmd.Id, cmd, respondKey, record.Aborted));
        return true;
    }

    /// <param name="callback">Gets the bytes and the address on the main thread, unless the download fails.</param>
    public void GetUrlImage(string url, Callback<byte[], string> callback)
    {
        if (host is null || !Host.Current.Device.NetworkReachable || string.IsNullOrEmpty(url))
            return;
        lock (m_lock)
            if (!m_NormalHttpObj.ContainsKey(url))
                m_NormalHttpObj[url] = Task.Run(() => GetUrlImageReceive(url, callback));
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        if (!InitOk)
            return;

        JsonObject? reply;
        UrlImageObject? image;
        lock (m_lock)
        {
            m_ReceiveCmd.TryDequeue(out reply);
            m_UrlImageObjReceive.TryDequeue(out image);
        }
        if (reply != null)
            CallExecuteByJson(reply);
        Retire();
        image?.Callback(image.Result, image.Url);
    }

    /// <summary>The game ends: nothing that is in flight gets an answer.</summary>
    public void AbortAll()
    {
        lock (m_lock)
            m_InProgramHttp.ForEach(static record => record.Dispose());
    }

    private void InitProtobuf() => m_Protobuf = new ProtobufCodec(
        ResourcesAsset.Load<TextAsset>(SchemaAsset)?.Text ?? throw new InvalidOperationException($"The asset {SchemaAsset} is missing."));

    private bool IsCanSendMulti(ProtocolMessage cmd)
    {
        lock (m_lock)
            return cmd.CanSendMulti || !m_InProgramHttp.Exists(record => record.m_Id == cmd.Id);
    }

    /// <summary>Drops the records that were answered, and gives those whose time is up their time-out.</summary>
    private void Retire()
    {
        lock (m_lock)
        {
            for (var i = m_InProgramHttp.Count - 1; i >= 0; i--)
                if (m_DisposeHttpObj.Contains(m_InProgramHttp[i].m_UUID))
                    m_InProgramHttp.RemoveAt(i);
            m_DisposeHttpObj.Clear();

            foreach (var record in m_InProgramHttp)
                if (!record.IsDispose && record.CountDown(Time.Delta))
                {
                    record.Dispose();
                    timedOut.Add(record);
                }
        }

        // Not over the in-flight list: a handler may send a command, which adds to it.
        foreach (var record in timedOut)
            if (GetCmdById(record.m_Id) is { } cmd)
            {
                cmd.code = CmdCode.TimeOut;
                Execute(cmd, cmd.Json);
            }
        lock (m_lock)
            foreach (var record in timedOut)
                m_InProgramHttp.Remove(record);
        timedOut.Clear();
    }

    private void CallExecuteByJson(JsonObject reply)
    {
        if (GetCmdByReceiveJson(reply) is { } cmd)
            Execute(cmd, reply);
    }

    private ProtocolMessage? GetCmdByReceiveJson(JsonObject reply) => GetCmdById(reply["CmdId"].Text() ?? "");

    private ProtocolMessage? GetCmdById(string id) => HandlerFactory.ProtocolFactory.CreateProtocolMessage(id);

    /// <summary>A handler that throws must not keep its record in flight: a single command could never be sent again.</summary>
    private void Execute(ProtocolMessage cmd, JsonObject reply)
    {
        LastReply = (cmd.Id, reply.At("Code").Int() is { } code ? (CmdCode)code : CmdCode.RespondSuccess);
        try
        {
            HandlerFactory.GetHandler(cmd)?.Execute(reply);
        }
        catch (Exception exception)
        {
            log.Exception(exception, host);
        }
    }
}
