using TamselFramework;

/// <summary>A command in the player's name: what <see cref="FetchCmd"/> and <see cref="UploadCmd"/> share.</summary>
public abstract class PlayerCmd : ProtocolMessage
{
    /// <summary>The player's user id when the command was made.</summary>
    public string UDID = "";

    protected static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    protected static VZ_UserLevelData Levels => VZ_UserDataManager.Instance.LevelDataSave;

    public sealed override void Serialize(IArchive archive)
    {
        base.Serialize(archive);
        if (archive.IsSending())
        {
            archive.DoSomething("UDID", ref UDID);
            Request(archive);
        }
        else
            Reply(archive);
    }

    protected void SetPlayerCmd(string id, bool normalRespond, bool multi)
    {
        SetMessage(id, normalRespond);
        CanSendMulti = multi;
        UDID = Status.GetCurrentUserId();
    }

    /// <summary>The command's own fields on the way out.</summary>
    protected virtual void Request(IArchive archive) { }

    /// <summary>The command's own fields on the way back.</summary>
    protected virtual void Reply(IArchive archive) { }
}
