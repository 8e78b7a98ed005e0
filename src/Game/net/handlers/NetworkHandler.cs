using System.Text.Json.Nodes;
using TamselFramework;

/// <summary>What every handler does: it reads the reply into a new command, logs a failure, and branches on the code.</summary>
public abstract class NetworkHandler<TCmd> : INetworkHandlerBase where TCmd : PlayerCmd, new()
{
    private static readonly PerHost<TCmd> prototype = new(static () => new TCmd());

    protected static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    protected static VZ_UserSocial Social => VZ_UserSocialManager.Instance.SocialSave;

    protected static VZ_NetworkHost Network => VZ_NetworkHost.Instance;

    public ProtocolMessage GetProtocolMessage() => prototype.Value;

    public void Execute(JsonObject reply)
    {
        var cmd = new TCmd();
        new ArchiveI(reply).DoSomething(cmd);
        if (cmd is FetchCmd)
            HandlerLog.ShowFetchExecuteLog(cmd);
        else
            HandlerLog.ShowUploadExecuteLog(cmd);

        if (cmd.code == CmdCode.RespondSuccess)
            OnSuccess(cmd);
        else
            OnFailure(cmd);
        Always(cmd);
    }

    protected virtual void OnSuccess(TCmd cmd) { }

    /// <summary>After a time-out, and after a reply that failed on its way in, no field of the command has been read.</summary>
    protected virtual void OnFailure(TCmd cmd) { }

    protected virtual void Always(TCmd cmd) { }

    /// <summary>Asks the social network for all that the game shows of it.</summary>
    protected static void RefreshFacebook()
    {
        Network.SyncFacebookFriends();
        Network.GetInvitableFriends();
        Network.GetSelfInformation();
    }

    protected static void RefreshFacebookWhenLoggedIn()
    {
        if (VZ_FacebookUtility.IsInitialized && VZ_FacebookUtility.IsLoggedIn)
            RefreshFacebook();
    }
}
