using System.Diagnostics;
using System.Text.Json.Nodes;
using Headless;
using TamselFramework;

namespace Bench;

/// <summary>What the network host costs a player who has cleared sixty levels.</summary>
/// <param name="IdleGarbage">Bytes of one pump with nothing in flight.</param>
/// <param name="Upload">Milliseconds to find that the record is unchanged.</param>
/// <param name="Restore">Milliseconds to check, choose and write the server's record, and to send it back.</param>
/// <param name="LeftOver">Entries in the transport's lists after ten thousand commands.</param>
internal sealed record NetworkCost(double IdleGarbage, double Upload, double Restore, int LeftOver)
{
    private const int Levels = 60, Commands = 10_000, AtOnce = 50;

    /// <summary>It starts a host of its own, which ends the one that runs.</summary>
    public static NetworkCost Take()
    {
        using var game = new HeadlessGame(new() { Scene = "login" });
        game.Until(() => game.Host.Scenes.FindObject(Gallery.ButtonColumn.Name) != null);
        var (network, status, transport) = (VZ_NetworkHost.Instance, VZ_UserStatusManager.Instance, NetworkManager.Instance);
        status.SetCurrentUserFBId(StandIns.SocialAccount.Fox.Id);
        status.SetCurrentUserId(StandIns.SocialAccount.Deer.ServerId);
        VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNums(Enumerable.Repeat(3L, Levels));

        var idle = Measure.Allocation(transport.Update);
        var upload = Milliseconds(() => network.UploadAllUserData(false), static () => { });
        var restore = Milliseconds(network.AutoChooseData, () =>
        {
            game.Step(2);
            var misc = network.GetCurrentLocalSave()["UInfo"]!["Misc_TB"]!.DeepClone();
            misc["ClearedLevel"] = status.GetClearedLevel() + 1;
            network.remoteSaving = new JsonObject { ["Misc"] = misc }.ToJsonString();
        });

        NetworkHandlers.RegisterAll();
        for (var sent = 0; sent < Commands; sent += AtOnce)
        {
            for (var i = 0; i < AtOnce; i++)
                transport.Send(new FetchServerTimeCmd { CanSendMulti = true });
            transport.Workers.Wait();
            game.Step(AtOnce);
        }
        return new NetworkCost(idle, upload, restore, transport.PendingCount);
    }

    /// <summary>The median, since others work here too.</summary>
    private static double Milliseconds(Action work, Action prepare) => Enumerable.Range(0, Levels).Select(_ =>
    {
        prepare();
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }).Order().ElementAt(Levels / 2);
}
