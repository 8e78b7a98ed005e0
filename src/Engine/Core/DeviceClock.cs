namespace Engine;

/// <summary>The device's date and time. Everything that asks for a date asks here, so that a test can set it.</summary>
public class DeviceClock
{
    private readonly long start = System.Diagnostics.Stopwatch.GetTimestamp();

    public virtual DateTime UtcNow => DateTime.UtcNow;
    public virtual TimeZoneInfo Zone => TimeZoneInfo.Local;

    /// <summary>Local time in the device's zone.</summary>
    public DateTime Now => ToLocal(UtcNow);

    /// <summary>Real seconds since the start, whatever date the device shows.</summary>
    public virtual double Uptime => System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalSeconds;

    public DateTime ToLocal(DateTime utc) =>
        DateTime.SpecifyKind(TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), Zone), DateTimeKind.Local);

    public DateTime ToUtc(DateTime local)
    {
        var wall = DateTime.SpecifyKind(local, DateTimeKind.Unspecified);
        return DateTime.SpecifyKind(wall - Zone.GetUtcOffset(wall), DateTimeKind.Utc);
    }
}

/// <summary>A device clock that stands where it is put.</summary>
public sealed class SetClock(DateTime utc, TimeZoneInfo? zone = null) : DeviceClock
{
    private readonly DateTime start = utc;
    private DateTime now = DateTime.SpecifyKind(utc, DateTimeKind.Utc);

    public override DateTime UtcNow => now;
    public override TimeZoneInfo Zone => zone ?? TimeZoneInfo.Utc;
    public override double Uptime => (now - start).TotalSeconds;

    public void Set(DateTime utc) => now = DateTime.SpecifyKind(utc, DateTimeKind.Utc);
    public void Advance(TimeSpan span) => now += span;
}
