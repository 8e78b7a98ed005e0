/// <summary>A page outside the game that a prompt sends the player to.</summary>
public static class OutsidePage
{
    /// <summary>The game is paused and comes back in any case, also when the build names no page: the prompt closes on that.</summary>
    public static void Open(string? address)
    {
        var device = Host.Current.Device;
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
        {
            device.OpenAddress(address!);
            return;
        }
        Message.Show(new TextId("UI_Message_NoPage"));
        device.OpenStorePage("");
    }
}
