namespace Quarvel.Air.Facebook;

/// <summary>The start of the social network's SDK, and its app events. It calls back on the main thread.</summary>
public interface IAppEvents
{
    /// <summary>The apps that its settings name.</summary>
    IReadOnlyList<string> AppIds { get; }

    bool IsInitialized { get; }

    /// <summary>Chooses one of <see cref="AppIds"/>, before the start.</summary>
    void SelectApp(int index);

    /// <summary>It may be started more than once, and answers each start.</summary>
    /// <param name="shownChanged">Told whether the game can be seen or lies behind a dialog of the SDK.</param>
    void Init(Action initialized, Action<bool>? shownChanged = null);

    /// <summary>The game has been started, or is back in front.</summary>
    void ActivateApp();

    void SetUserId(string userId);

    void UpdateUserProperties(IReadOnlyDictionary<string, string> properties);

    void LogAppEvent(string name, float? valueToSum = null, IReadOnlyDictionary<string, object>? parameters = null);
}
