/// <summary>The attribution service's own SDK, which signs and posts by itself. It calls its listeners on the main thread.</summary>
public interface IOrvikAttribution
{
    void SetApiResponseListener(IApiResponseListener listener);

    void Init(string baseUrl, string appKey, string secretKey, ISdkInitializedListener listener);

    void ReportLogin();

    /// <param name="impression">The text of a JSON object.</param>
    void ReportImpression(string placement, string impression);

    void GetConfiguration(string key);
}

public interface IApiResponseListener
{
    /// <param name="methodName">"reportLogin", "reportImpression" or "getConfiguration".</param>
    /// <param name="data">The service's reply.</param>
    void onApiResponse(string methodName, bool success, string data);
}

/// <summary>Hears that one of the Orvik SDKs has started.</summary>
public interface ISdkInitializedListener
{
    void onInitialized();
}
