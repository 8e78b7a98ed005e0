/*
 * Measures the garbage, time and leftovers of the network host for a signed-in player with sixty
 * levels. Rows waits for the login scene, sets both user ids and the stars, and then takes its
 * measurements in order on that one game. The idle pump comes first, before any handlers are
 * registered or commands sent.
 */
using System.Text.Json.Nodes;
using Engine;
using Headless;
using TamselFramework;

namespace Bench;

/// <summary>What the network host costs a player who has cleared sixty levels.</summary>
internal static class NetworkCost
{
    private const int Levels = 60, Commands = 10_000, AtOnce = 50;

    public static IEnumerable<Row> Rows(AssetSource assets)
    {
        using var game = new HeadlessGame(new() { Assets = assets, Scene = "login" });
        game.Until(() => game.Host.Scenes.FindObject(Gallery.ButtonColumn.Name) != null);
        var (network, status, transport) = (VZ_NetworkHost.Instance, VZ_UserStatusManager.Instance, NetworkManager.Instance);
        status.SetCurrentUserFBId(StandIns.SocialAccount.Fox.Id);
        status.SetCurrentUserId(StandIns.SocialAccount.Deer.ServerId);
        VZ_UserDataManager.Instance.LevelDataSave.SetLevelStarNums(Enumerable.Repeat(3L, Levels));

        var idle = Measure.Allocation(transport.Update);
        var upload = Milliseconds(() => network.UploadAllUserData(false), static () => { });
        // Only the action given first is timed. The second prepares each round with a remote save
        // one cleared level ahead of the local one, so there is a difference to restore every
        // time.
        var restore = Milliseconds(network.AutoChooseData, () =>
        {
            game.Step(2);
            var misc = network.GetCurrentLocalSave()["UInfo"]!["Misc_TB"]!.DeepClone();
            misc["ClearedLevel"] = status.GetClearedLevel() + 1;
            network.remoteSaving = new JsonObject { ["Misc"] = misc }.ToJsonString();
        });

        NetworkHandlers.RegisterAll();
        // Sends 10,000 commands as 200 batches of 50. Each batch waits for the workers and then
        // steps the game, so what is pending at the end was left behind by finished batches.
        for (var sent = 0; sent < Commands; sent += AtOnce)
        {
            for (var i = 0; i < AtOnce; i++)
                transport.Send(new FetchServerTimeCmd { CanSendMulti = true });
            transport.Workers.Wait();
            game.Step(AtOnce);
        }
        return
        [
            new("garbage of the idle command pump", idle, "bytes", 0),
            new("finding that the record is unchanged", upload, "ms", 1),
            new("restoring a cloud save, and sending it back", restore, "ms", 10),
            new("left in the transport after 10,000 commands", transport.PendingCount, "entries", 0),
        ];
    }

    /// <summary>The median, since others work here too.</summary>
    private static double Milliseconds(Action work, Action prepare) => Enumerable.Range(0, Levels).Select(_ =>
    {
        // Preparation stays outside the timed part. The rounds number sixty, like the levels, and
        // index 30 of the sorted times is the upper of the two middle ones.
        prepare();
        return 1000 * Measure.Seconds(work);
    }).Order().ElementAt(Levels / 2);
}
