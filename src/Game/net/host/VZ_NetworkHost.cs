using Quarvel.Air.Analytics;
using TamselFramework;

/// <summary>The game's one line to its server and to the social network, with a file for each subject. This one has its start and its gates.</summary>
public sealed partial class VZ_NetworkHost : Singleton<VZ_NetworkHost>
{
    private readonly Dictionary<CmdType, bool> CmdNeedCallDic = [];

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static VZ_UserSocial Social => VZ_UserSocialManager.Instance.SocialSave;

    private static MarloEventManager Bus => MarloEventManager.Instance;

    /// <summary>Starts the transport and the social SDK, and uploads the record of a player who has connected. Once in a process.</summary>
    /// <remarks>
    /// It hides the base's <c>Init</c> on purpose, which runs on first use: the records reach the host long before the start-up is ready for it.
    /// </remarks>
    public new void Init()
    {
        var transport = NetworkManager.Instance;
        if (transport.InitOk)
            return;

        bCanLogIn = true;
        transport.Init(ServerSettings.PayServer + "/", new VZ_HandlerFactory(new ProtocolFactoryBase()), this);
        VZ_FacebookUtility.InitSDK(OnFacebookReady);

        CmdNeedCallDic.Clear();
        for (var kind = CmdType.FetchUDID; kind < CmdType.Count; kind++)
            StartNeedCallCmd(kind);
        EndNeedCallCmd(CmdType.UploadData);

        VZ_RankUtility.Instance.Init();
        if (Status.FBIdExsits())
            UploadAllUserData(false);
        else
            QZ_AnalyticsUtility.GuestLogin();
        QZ_AnalyticsUtility.UserStatus();
    }

    public void StartNeedCallCmd(CmdType kind) => CmdNeedCallDic[kind] = true;

    public void EndNeedCallCmd(CmdType kind) => CmdNeedCallDic[kind] = false;

    /// <summary>Whether the gate is open. Before <see cref="Init"/> none is.</summary>
    public bool IsNeedCallingCmd(CmdType kind) => CmdNeedCallDic.GetValueOrDefault(kind);

    /// <summary>Without a user id only the command that asks for one goes out.</summary>
    public void SendFetchCmd(FetchCmd cmd, CmdType kind)
    {
        if (kind == CmdType.FetchUDID || cmd.UDID != "")
            Send(cmd, kind);
    }

    public void SendUploadCmd(UploadCmd cmd, CmdType kind)
    {
        if (cmd.UDID != "")
            Send(cmd, kind);
    }

    /// <summary>The sender is not told when a closed gate or the transport drops the command.</summary>
    public void Send(ProtocolMessage cmd, CmdType kind)
    {
        if (IsNeedCallingCmd(kind))
            NetworkManager.Instance.Send(cmd);
    }

    /// <summary>The player's id for the lite calls and the friend boards; commands carry the user id instead.</summary>
    public string GetUDID() => Status.FBIdExsits() ? Status.GetCurrentUserFBId() : Host.Current.Device.Id;

    public void GotoTestScene() => Host.Current.Scenes.Load("MainMenu");

    protected override void HandleFrame() => NetworkManager.Instance.Update();

    protected override void HandleAppPaused(bool paused)
    {
        if (paused)
            return;
        if (VZ_FacebookUtility.IsInitialized)
            VZ_FacebookUtility.ActivateApp();
        else
            VZ_FacebookUtility.InitSDK(VZ_FacebookUtility.ActivateApp);
    }

    protected override void HandleAppQuit() => NetworkManager.Instance.AbortAll();

    private void OnFacebookReady()
    {
        VZ_FacebookUtility.ActivateApp();
        if (!VZ_FacebookUtility.IsLoggedIn)
            return;
        // A login that the SDK remembers and the record doesn't is left from before a wipe.
        if (Status.FBIdExsits())
            FacebookProcesses();
        else
            LogoutFB();
    }
}
