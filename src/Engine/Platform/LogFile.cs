using System.Text;

namespace Engine;

/// <summary>
/// The log of one start, in the game's folder. A full file takes the place of the one before it, so the two hold the latest lines and
/// never grow beyond twice the bound. When the disk refuses, the game goes on without.
/// </summary>
public sealed class LogFile : IDisposable
{
    public const string Name = "game.log", EarlierName = "game.earlier.log";

    private readonly Storage storage;
    private readonly int mostBytes;
    private FileStream? file;

    public LogFile(Storage storage, int mostBytes = 1 << 20)
    {
        (this.storage, this.mostBytes) = (storage, mostBytes);
        Try(() =>
        {
            File.Delete(storage.PathOf(EarlierName));
            Open();
        });
    }

    public void Write(string line) => Try(() =>
    {
        var bytes = Encoding.UTF8.GetBytes(line + "\n");
        if (file?.Position + bytes.Length > mostBytes)
        {
            Dispose();
            File.Move(storage.PathOf(Name), storage.PathOf(EarlierName), overwrite: true);
            Open();
        }
        file?.Write(bytes, 0, Math.Min(bytes.Length, mostBytes));
    });

    public void Dispose()
    {
        file?.Dispose();
        file = null;
    }

    /// <summary>Without a buffer: the last lines before a crash matter most.</summary>
    private void Open() => file = new FileStream(storage.PathOf(Name), FileMode.Create, FileAccess.Write, FileShare.Read | FileShare.Delete, bufferSize: 0);

    private void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Dispose();
        }
    }
}
