/// <summary>The game's clock: the device's date and time as they are.</summary>
public sealed class UnbiasedTime : SimpleSingleton<UnbiasedTime>
{
    public DateTime Now => Host.Current.DeviceClock.Now;

    public DateTime UtcNow => Host.Current.DeviceClock.UtcNow;
}
