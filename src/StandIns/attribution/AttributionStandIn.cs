/*
 * Answers the attribution SDK's calls with fixed JSON. Reports and queries are noted and go
 * through Answer to the listener from SetApiResponseListener, while Init answers the separate
 * listener that it is given.
 */
namespace StandIns;

/// <summary>The attribution service's SDK. It posts nothing, accepts every login and values every impression at 0.</summary>
public sealed class AttributionStandIn : StandIn, IOrvikAttribution
{
    private IApiResponseListener? listener;

    /// <summary>What every remote setting is answered with.</summary>
    public string Setting { get; set; } = "1";

    public void SetApiResponseListener(IApiResponseListener listener) => this.listener = listener;

    public void Init(string baseUrl, string appKey, string secretKey, ISdkInitializedListener listener)
    {
        Note(nameof(Init), baseUrl);
        Later(listener.onInitialized);
    }

    public void ReportLogin()
    {
        Note(nameof(ReportLogin));
        Answer("reportLogin", """{"status":1}""");
    }

    public void ReportImpression(string placement, string impression)
    {
        Note(nameof(ReportImpression), placement, impression);
        Answer("reportImpression", """{"status":1,"data":{"worth":0}}""");
    }

    public void GetConfiguration(string key)
    {
        Note(nameof(GetConfiguration), key);
        // With the key "a" and the setting "1" this gives {"status":1,"data":{"a":"1"}}.
        Answer("getConfiguration", $$$"""{"status":1,"data":{"{{{key}}}":"{{{Setting}}}"}}""");
    }

    /// <summary>
    /// The listener is looked up when the work runs, so one set after the call still gets the
    /// answer; without one it is dropped. A failure sends false and an empty text.
    /// </summary>
    private void Answer(string method, string reply) =>
        Later(() => listener?.onApiResponse(method, Manner != Manner.Fails, Manner == Manner.Fails ? "" : reply));
}
