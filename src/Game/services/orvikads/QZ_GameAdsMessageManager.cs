/// <summary>Carries news of ads from any thread to the main one, in order. Another thread is handed the object; it never asks for the instance.</summary>
public sealed class QZ_GameAdsMessageManager : SimpleSingleton<QZ_GameAdsMessageManager>
{
    private static readonly Lock gate = new();

    private readonly List<AdsGameEvent> m_adsGameEvents = new(10);

    public void Raise(AdsGameEvent item)
    {
        lock (gate)
            m_adsGameEvents.Add(item);
    }

    /// <summary>The list itself: good for a look at its count and no more.</summary>
    public IReadOnlyList<AdsGameEvent> GetAdsEvents()
    {
        lock (gate)
            return m_adsGameEvents;
    }

    /// <summary>On the main thread. News that arrives meanwhile waits until all handlers have run.</summary>
    public void PopEvents()
    {
        lock (gate)
            while (m_adsGameEvents.Count > 0)
            {
                var first = m_adsGameEvents[0];
                m_adsGameEvents.RemoveAt(0);
                first.Pop();
            }
    }
}
