namespace StandIns;

/// <summary>The files that are built into the stand-ins, because the server also runs where the game's content is not.</summary>
internal static class Embedded
{
    /// <summary>By the file's name without its folder; none when there is none.</summary>
    public static byte[]? Bytes(string name)
    {
        using var file = typeof(Embedded).Assembly.GetManifestResourceStream(name);
        return file is null ? null : new BinaryReader(file).ReadBytes((int)file.Length);
    }

    public static string Text(string name) => System.Text.Encoding.UTF8.GetString(Bytes(name) ?? []);
}
