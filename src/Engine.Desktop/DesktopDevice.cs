/*
 * Reads model, memory, language and region once in the constructor, and passes clipboard, focus
 * and web addresses on to Raylib or the operating system. The members that ask Raylib check for a
 * window first, so the device also works without one.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>This machine. Made before the host, which switches the culture off that region and language are read from.</summary>
public sealed class DesktopDevice : Device
{
    public DesktopDevice()
    {
        (Model, OperatingSystem) = ($"Desktop {RuntimeInformation.OSArchitecture}", RuntimeInformation.OSDescription);
        // Shifting by 20 turns bytes into mebibytes, so 8 GiB give 8192. The limit is applied to
        // the long, before the cast could overflow.
        MemoryMegabytes = (int)Math.Min(int.MaxValue, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        // The invariant culture has an empty name and tells no language, so the property then
        // keeps its earlier value.
        if (CultureInfo.CurrentUICulture is { Name: not "" } language)
            Language = language.TwoLetterISOLanguageName;
        // A neutral culture such as "en" names no country, and RegionInfo needs one.
        if (CultureInfo.CurrentCulture is { IsNeutralCulture: false, Name: not "" } culture)
        {
            var region = new RegionInfo(culture.Name);
            (Country, Currency) = (region.TwoLetterISORegionName, region.ISOCurrencySymbol);
        }
    }

    public override string Clipboard
    {
        get => Raylib.IsWindowReady() ? Raylib.GetClipboardText_() : "";
        set
        {
            if (Raylib.IsWindowReady())
                Raylib.SetClipboardText(value);
        }
    }

    /// <summary>
    /// Without a window there is no focus to lose, so it counts as held.
    /// </summary>
    protected override bool HasFocus => !Raylib.IsWindowReady() || Raylib.IsWindowFocused();

    public override void CollectGarbage() => GC.Collect();

    protected override void Show(Uri address)
    {
        try
        {
            // The shell picks the program for the address. Disposing only lets go of our handle;
            // the program runs on.
            using var _ = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
        }
        catch (Exception exception) when (exception is System.ComponentModel.Win32Exception or IOException)
        {
            Host.Current.Log.Warning($"No program opens {address}: {exception.Message}");
        }
    }
}
