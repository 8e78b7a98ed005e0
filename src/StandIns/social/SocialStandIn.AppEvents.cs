using Quarvel.Air.Facebook;

namespace StandIns;

/// <summary>The start of the social network, and its app events.</summary>
public sealed partial class SocialStandIn(Storage storage, AnalyticsLog log) : BackEndStandIn(log, "AppEvents"), IAppEvents
{
    public IReadOnlyList<string> AppIds { get; } = ["stand-in"];

    /// <summary>A failing one starts too; it is what is asked of it later that fails.</summary>
    public bool IsInitialized { get; private set; }

    public void SelectApp(int index) => Keep(nameof(SelectApp), index);

    public void Init(Action initialized, Action<bool>? shownChanged = null)
    {
        Keep(nameof(Init));
        Later(() =>
        {
            IsInitialized = true;
            initialized();
        });
    }

    public void ActivateApp() => Keep(nameof(ActivateApp));

    public void SetUserId(string userId) => Keep(nameof(SetUserId), userId);

    public void UpdateUserProperties(IReadOnlyDictionary<string, string> properties) => Keep(nameof(UpdateUserProperties), properties);

    public void LogAppEvent(string name, float? valueToSum = null, IReadOnlyDictionary<string, object>? parameters = null) =>
        Keep(nameof(LogAppEvent), name, parameters, valueToSum);
}
