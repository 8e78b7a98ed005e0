using System.Text.Json.Nodes;

namespace TamselFramework;

/// <summary>A command to the server, and its reply. It is written into its own <see cref="Json"/>, so every send needs a new one.</summary>
public abstract class ProtocolMessage : IProtocolMessageBase, ISerializable
{
    /// <summary>Tells the command in flight from others of its id; the server echoes it.</summary>
    public string uuid = "";

    // Starts as a success, because a reply without "Code" is one.
    private int m_code = (int)CmdCode.RespondSuccess;

    public JsonObject Json { get; } = [];

    /// <summary>The last part of the address, and what finds the handler.</summary>
    public string Id { get; private set; } = "";

    public CmdCode code
    {
        get => (CmdCode)m_code;
        set => Json["Code"] = m_code = (int)value;
    }

    /// <summary>Whether it may go out while another of its id is in flight.</summary>
    public bool CanSendMulti { get; set; }

    public ServerType Server { get; set; }
    public CmdSendType SendType { get; set; }
    public string JSONKEY_REQUEST { get; private set; } = "";
    public string JSONKEY_RESPOND { get; private set; } = "";

    public virtual string GetId() => Id;

    /// <param name="normalRespond">The reply has no fields of its own.</param>
    public void SetMessage(string id, bool normalRespond)
    {
        Id = id;
        JSONKEY_REQUEST = id + "_request";
        JSONKEY_RESPOND = normalRespond ? "normalcmd_respond" : id + "_respond";
    }

    public virtual void Serialize(IArchive archive)
    {
        archive.DoSomething("HTTPUUID", ref uuid);
        if (archive.IsReceiving())
            archive.DoSomething("Code", ref m_code);
    }
}
