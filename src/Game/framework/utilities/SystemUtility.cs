public static class SystemUtility
{
    /// <summary>Does nothing: a desktop's screen looks after itself.</summary>
    public static void EnableScreenSleep() { }

    /// <summary>Does nothing: a desktop's screen looks after itself.</summary>
    public static void DisableScreenSleep() { }

    public static void Set30FPS() => Host.Current.Device.TargetFrameRate = 30;

    /// <summary>Asks for 50, which is what the effects were tuned for.</summary>
    public static void Set60FPS() => Host.Current.Device.TargetFrameRate = 50;
}
