namespace Engine;

/// <summary>What the game knows of the device and asks of it. Without a window it is what a test sets.</summary>
public class Device
{
    private int pauses;

    public string ProductName { get; set; } = "Fairground Blast";
    public string Version { get; set; } = "1.2.0";
    public string Identifier { get; set; } = "fairground.blast";
    public string Model { get; set; } = "Unknown";
    public string OperatingSystem { get; set; } = "Unknown";
    public int MemoryMegabytes { get; set; } = 4096;
    public string Country { get; set; } = "Unknown";
    public string Language { get; set; } = "Unknown";
    public string Currency { get; set; } = "Unknown";
    public bool NetworkReachable { get; set; } = true;
    public bool FullScreen { get; set; }

    /// <summary>Frames a second that the game asks for. A window may draw more; nothing depends on it.</summary>
    public int TargetFrameRate { get; set; } = 30;

    /// <summary>What was last put on the clipboard.</summary>
    public virtual string Clipboard { get; set; } = "";

    /// <summary>Addresses that were opened, the last one at the end.</summary>
    public List<string> Opened { get; } = [];

    /// <summary>Opens an http or https address outside the game. The game is paused, and resumed when it has the focus again.</summary>
    public void OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
        {
            Host.Current.Log.Warning($"{address} is no web address.");
            return;
        }
        Show(uri);
        Leave(address);
    }

    /// <summary>A desktop has no store page to show. The game still leaves and comes back, since its flow waits for that.</summary>
    public void OpenStorePage(string address) => Leave(address);

    /// <summary>Says that a pause would go unnoticed now. Only a window has pauses to hide, so without one nothing happens.</summary>
    public virtual void CollectGarbage() { }

    /// <summary>A random id, made once and kept with the preferences.</summary>
    public string Id
    {
        get
        {
            var preferences = Host.Current.Preferences;
            if (!preferences.Has("DeviceId"))
            {
                preferences.Set("DeviceId", Guid.NewGuid().ToString("N"));
                preferences.Save();
            }
            return preferences.GetText("DeviceId");
        }
    }

    /// <summary>True while the game's window is in front.</summary>
    protected virtual bool HasFocus => true;

    protected virtual void Show(Uri address) { }

    private void Leave(string address)
    {
        Opened.Add(address);
        Host.Current.Pause(true);
        pauses++;
    }

    internal void Step(Host host)
    {
        if (pauses == 0 || !HasFocus)
            return;
        pauses = 0;
        host.Pause(false);
    }
}
