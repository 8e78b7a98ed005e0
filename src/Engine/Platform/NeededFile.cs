namespace Engine;

/// <summary>Reads a file without which the game can't go on.</summary>
internal static class NeededFile
{
    /// <param name="read">Is given the path.</param>
    /// <exception cref="StartException">The file is missing, locked, forbidden or damaged; the message names it.</exception>
    public static T Read<T>(string path, Func<string, T> read)
    {
        try
        {
            return read(path);
        }
        catch (Exception exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
        {
            throw new StartException($"The file {path} is missing.", exception);
        }
        catch (Exception exception)
        {
            throw new StartException($"The file {path} can't be read: {exception.Message}", exception);
        }
    }
}
