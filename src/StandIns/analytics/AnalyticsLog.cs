using System.Text;

namespace StandIns;

/// <summary>What the back ends were told in this start of the game, a JSON line for each call.</summary>
public sealed class AnalyticsLog(Storage storage)
{
    public const string File = StandInWorld.Folder + "analytics.log";
    public const int MostBytes = 1 << 20;

    private int written;

    public void Append(string backEnd, Call call)
    {
        if (written >= MostBytes)
            return;
        var line = Encoding.UTF8.GetBytes(
            JsonMap.Write(new Dictionary<string, object?> { ["to"] = backEnd, ["call"] = call.Name, ["with"] = call.Arguments }) + "\n");
        try
        {
            var path = storage.PathOf(File);
            if (written == 0)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                System.IO.File.WriteAllBytes(path, []);
            }
            if ((written += line.Length) <= MostBytes)
                System.IO.File.AppendAllBytes(path, line);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A full disk ends the log, not the game.
            written = MostBytes;
        }
    }
}
