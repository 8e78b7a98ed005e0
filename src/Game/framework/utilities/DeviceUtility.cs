/// <summary>The device's id, platform and store page. Every device reports Android as its platform.</summary>
public static class DeviceUtility
{
    public static string GetDeviceId() => $"dv_{Host.Current.Device.Id}";

    public static bool IsAndroid() => true;

    public static bool IsEngineAndroid() => true;

    public static bool IsIOS() => false;

    public static bool IsEngineIOS() => false;

    public static bool OpenStoreRatePanel()
    {
        Host.Current.Device.OpenStorePage($"market://details?id={Host.Current.Device.Identifier}");
        return true;
    }
}
