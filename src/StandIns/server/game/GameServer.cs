namespace StandIns;

/// <summary>The game's own server: cloud save, lite calls, leaderboards and commands, with one state file for all of them.</summary>
internal static class GameServer
{
    public static void Map(ServerStandIn server, Storage storage)
    {
        var state = new StateFile<GameServerState>(storage, "game-server.json");
        new CloudSavePath(state).Map(server);
        new LitePaths(state).Map(server);
        new RankPaths(state).Map(server);
        new CommandPaths(state).Map(server);
        foreach (var account in SocialAccount.All)
            server.Map(account.PortraitPath, _ => ServerReply.Bytes(account.PortraitFile, "image/png"));
    }
}
