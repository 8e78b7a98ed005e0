namespace Quarvel.Air.Sensors;

/// <summary>The SDK that keeps a profile of each player beside their events. It takes numbers, booleans and texts as they are.</summary>
public interface IProfileTracker
{
    void Init(string serverUrl, bool writesLog, AutoTrackType autoTrackType);

    /// <summary>Names the device.</summary>
    void Identify(string distinctId);

    void Login(string loginId);

    void ProfileSet(IReadOnlyDictionary<string, object> properties);

    /// <summary>Sets only what has no value yet.</summary>
    void ProfileSetOnce(IReadOnlyDictionary<string, object> properties);

    void Track(string eventName, IReadOnlyDictionary<string, object>? properties = null);
}

/// <summary>What the SDK reports by itself.</summary>
[Flags]
public enum AutoTrackType { NONE = 0, APP_CLICK = 1, APP_START = 2, APP_END = 4, APP_VIEW_SCREEN = 8, ALL = 15 }
