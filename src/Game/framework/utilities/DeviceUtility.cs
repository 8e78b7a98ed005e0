/// <summary>The game takes every device for the phone it was made for.</summary>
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
