namespace Quarvel.Air.AppsFlyerSDK;

/// <summary>The SDK that tells where an install came from and takes events in texts. It calls back on the main thread.</summary>
public interface IInstallTracker
{
    /// <summary>Its server has answered, with this status code.</summary>
    event Action<int>? RequestResponded;

    /// <summary>Under which it knows this install.</summary>
    string InstallId { get; }

    void SetCollectImei(bool collects);

    void SetCollectAndroidId(bool collects);

    void SetDebug(bool isDebug);

    void Init(string devKey, string appId, IConversionListener? listener);

    void Start();

    void SetCustomerUserId(string userId);

    void SendEvent(string name, IReadOnlyDictionary<string, string> values);

    /// <summary>Writes to the SDK's own log.</summary>
    void Log(string method, string text);

    /// <param name="answer">Told the device's id for advertising, whether tracking is allowed, and an error text.</param>
    void RequestAdvertisingId(Action<string, bool, string> answer);
}

/// <summary>The data comes as the text of a JSON object.</summary>
public interface IConversionListener
{
    void onConversionDataSuccess(string conversionData);

    void onConversionDataFail(string error);

    void onAppOpenAttribution(string attributionData);

    void onAppOpenAttributionFailure(string error);
}
