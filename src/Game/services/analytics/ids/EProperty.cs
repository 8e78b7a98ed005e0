namespace Quarvel.Air.Analytics;

/// <summary>What the back ends know about a player, sent by name.</summary>
public enum EProperty
{
    Project,
    AppID,
    GameID,
    Channel,
    deviceid,
    GameVersion,
    ResVersion,
    FirstLoginD,
    LastLoginD,
    Level,
    Gold,
    Cash,
    Item_501, Item_502, Item_503,
    Item_401, Item_402, Item_403,
    codename,
    ReviewMode,
    adgroup,
    AdSet,
    AdvertiseID,
    AfChannel,
    Campaign,
    MediaSource,
    AfOrigin,
    LoginDay,
    Count,
}
