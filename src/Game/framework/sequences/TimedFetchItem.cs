/// <summary>A value that is fetched anew only after its interval has passed.</summary>
public sealed class TimedFetchItem<T>(float interval)
{
    private readonly float _fetchInterval = interval;

    public T? item { get; private set; }
    public float nextFetchTime { get; private set; }
    public bool HasFetchedNewValue { get; private set; }

    public bool NeedFetch(float currentTime) => !HasFetchedNewValue && nextFetchTime < currentTime;

    /// <summary>Stores the value; nothing more is fetched until <see cref="Reset"/>.</summary>
    public void Fetch(T? itemNewValue, float currentTime)
    {
        item = itemNewValue;
        HasFetchedNewValue = true;
    }

    /// <summary>Stores the value and asks for the next one when the interval has passed.</summary>
    public void FetchWithoutStop(T? itemNewValue, float currentTime)
    {
        item = itemNewValue;
        nextFetchTime = currentTime + _fetchInterval;
    }

    public void Reset(float currentTime)
    {
        HasFetchedNewValue = false;
        FetchWithoutStop(default, currentTime);
    }
}
