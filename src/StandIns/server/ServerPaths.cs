namespace StandIns;

/// <summary>Puts the stand-in server together: each service maps its own paths.</summary>
public static class ServerPaths
{
    public static ServerStandIn Create(Storage storage)
    {
        var server = new ServerStandIn();
        AttributionPaths.Map(server);
        new LottoService(storage, BuildSettings.Find(VZ_LotteryManager.KeySetting) ?? "", () => DateTime.UtcNow).MapTo(server);
        PaymentPaths.Map(server);
        GameServer.Map(server, storage);
        return server;
    }
}
