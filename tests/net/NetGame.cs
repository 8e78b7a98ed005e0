using StandIns;
using TamselFramework;

namespace Tests.Net;

/// <summary>The game with its tables, records and stand-ins, on a bare map. The network host has not been started.</summary>
public sealed class NetGame : HeadlessGame
{
    public NetGame(HeadlessOptions? options = null) : base((options ?? new()) with { Scene = "" }) => Boot();

    public static VZ_NetworkHost Network => VZ_NetworkHost.Instance;

    public static NetworkManager Transport => NetworkManager.Instance;

    public static VZ_UserLevelData Levels => VZ_UserDataManager.Instance.LevelDataSave;

    public static VZ_UserSocial Social => VZ_UserSocialManager.Instance.SocialSave;

    public static int Coins => Items.GetCount(VZ_UserItem.diamondId);

    public ServerStandIn Server => World.Server;

    /// <summary>Every level up to this one is cleared with two stars.</summary>
    public static void Reach(int level, int coins = 0)
    {
        using var saves = new HeldSaves();
        Status.SetClearedLevel(level);
        Levels.SetLevelStarNums([0, .. Enumerable.Repeat(2L, level)]);
        Levels.Save();
        Items.Items.SetItem(VZ_UserItem.diamondId, coins);
    }

    /// <summary>Puts a scene controller of that kind in charge.</summary>
    public void Enter(ESceneType scene) => Host.Scenes.Add(new SceneObject("Scene").With(new Controller { SceneType = scene }));

    /// <summary>What a start does about the cloud save.</summary>
    public void StartUp()
    {
        Network.Init();
        VisitMap();
    }

    /// <summary>What the map does about the cloud save.</summary>
    public void VisitMap()
    {
        Step(3);
        Until(() => !Status.FBIdExsits() || Network.bHaveFetchedData);
        if (Network.HaveRemoteData())
            Network.AutoChooseData();
        Step(3);
    }

    /// <summary>A new process, whose network host has not been started.</summary>
    public void Reopen()
    {
        Restart();
        Boot();
    }

    public void StartAgain()
    {
        Reopen();
        StartUp();
    }

    public void LogIn()
    {
        Network.Init();
        Network.LoginWithFB(FacebookLogInPlace.None, -1);
        Until(Network.HaveFinishLogIn);
        Step(3);
    }

    /// <summary>Starts the host with all handlers at work.</summary>
    public void StartCommands(string userId = "1000019")
    {
        Network.Init();
        NetworkHandlers.RegisterAll();
        Status.SetCurrentUserId(userId);
    }

    /// <summary>Waits until the worker threads have done their part; no frame passes.</summary>
    public static void AwaitWorkers() => Assert.True(Transport.Workers.Wait(TimeSpan.FromSeconds(20)), "The worker threads are stuck.");

    /// <summary>Until every command, and every one that a handler has sent in turn, has had its reply or its time-out.</summary>
    public void Settle() => Until(
        () =>
        {
            AwaitWorkers();
            return Transport.PendingCount == 0;
        },
        seconds: 100);

    public List<string> Bodies(string path) => [.. Server.Requests.Where(request => request.Path == path).Select(request => request.Text)];

    private void Boot()
    {
        VZ_GameAssetManager.Instance.StartDownloading();
        Until(VZ_GameAssetManager.Instance.IsDownloadEnd);
        VZ_GameInitLoading.InitGameManager();
        World.Social.Script = SocialStandIn.Answer.Accept;
        Enter(ESceneType.GameLoading);
    }

    private sealed class Controller : VZ_SceneWithCommonPopups;
}
