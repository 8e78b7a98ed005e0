/// <summary>Keys and addresses that have no place in the repository. They come from the environment, each under "FAIRGROUND_" and its name.</summary>
public static class BuildSettings
{
    private const string Prefix = "FAIRGROUND_";

    private static readonly string[] Servers = ["GAME_SERVER", "PAY_SERVER", "LOTTO_SERVER", "ATTRIBUTION_SERVER", "PROFILE_SERVER"];

    /// <summary>Empty unless it is set: no other server takes its place.</summary>
    /// <exception cref="StartException">It is neither https nor on this machine.</exception>
    public static string ContentServer => FindAddress("CONTENT_SERVER") ?? "";

    public static string? Find(string name) => Environment.GetEnvironmentVariable(Prefix + name);

    /// <exception cref="InvalidOperationException">The setting is missing.</exception>
    public static string Get(string name) => Find(name) ?? throw new InvalidOperationException($"The setting {Prefix}{name} is missing.");

    /// <summary>A server's address without a last "/": the setting, else that of <c>--server</c>, else the server within the process.</summary>
    /// <exception cref="StartException">It is neither https nor on this machine.</exception>
    public static string Address(string name) => FindAddress(name) ?? Checked("--server", StartOptions.Current.Server) ?? WebClient.InsideAddress;

    /// <summary>Refuses a bad address before the game starts, rather than when it is first used.</summary>
    /// <exception cref="StartException">One of them is neither https nor on this machine.</exception>
    public static void CheckAddresses()
    {
        foreach (var name in Servers)
            Address(name);
        _ = ContentServer;
    }

    private static string? FindAddress(string name) => Find(name) is { Length: > 0 } set ? Checked(Prefix + name, set) : null;

    private static string? Checked(string source, string? address)
    {
        if (address == null)
            return null;
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri is not ({ Scheme: "https" } or { Scheme: "http", IsLoopback: true }))
            throw new StartException($"{source} must be an https address, or an http address on this machine.");
        return address.TrimEnd('/');
    }
}
