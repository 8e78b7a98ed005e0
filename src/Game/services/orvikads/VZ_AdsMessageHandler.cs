/// <summary>Empties the queue of ad news once a frame.</summary>
public sealed class VZ_AdsMessageHandler : KeptService<VZ_AdsMessageHandler>
{
    protected override void HandleFrame()
    {
        var queue = QZ_GameAdsMessageManager.Instance;
        if (queue.GetAdsEvents().Count > 0)
            queue.PopEvents();
    }
}
