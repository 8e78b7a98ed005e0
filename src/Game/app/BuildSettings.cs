/// <summary>Keys and addresses that have no place in the repository. They come from the environment, each under "FAIRGROUND_" and its name.</summary>
public static class BuildSettings
{
    private const string Prefix = "FAIRGROUND_";

    public static string? Find(string name) => Environment.GetEnvironmentVariable(Prefix + name);

    /// <exception cref="InvalidOperationException">The setting is missing.</exception>
    public static string Get(string name) => Find(name) ?? throw new InvalidOperationException($"The setting {Prefix}{name} is missing.");
}
