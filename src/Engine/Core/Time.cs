namespace Engine;

/// <summary>The running host's engine time, in short words.</summary>
public static class Time
{
    public static float Now => Host.Current.Clock.Now;
    public static float Delta => Host.Current.Clock.Delta;
    public static int Frame => Host.Current.Clock.Frame;
}
