namespace Tests;

public static class Repository
{
    /// <summary>The folder of the solution, where the authored content lies.</summary>
    public static string Root { get; } = Find(new DirectoryInfo(AppContext.BaseDirectory));

    private static string Find(DirectoryInfo folder) =>
        File.Exists(Path.Combine(folder.FullName, "FairgroundBlast.slnx")) ? folder.FullName : Find(folder.Parent!);
}
