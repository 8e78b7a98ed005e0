namespace Engine;

/// <summary>
/// Writes and deletes the files of a <see cref="Storage"/> in the background, one at a time and in the order in which they were asked for.
/// What the disk refuses stays in memory, and is tried again before each later change.
/// </summary>
/// <param name="flushes">Whether each file is forced onto the disk.</param>
/// <param name="refused">Hears the file's name and the reason, on the writer's thread; once, until the disk has taken everything again.</param>
internal sealed class DiskWriter(string folder, bool flushes, Action<string, string> refused)
{
    /// <summary>The ending of a file until it takes the place of the old one.</summary>
    public const string Unfinished = ".new";

    private readonly Lock gate = new();

    // A change stays in one of the two until it is on the disk. So whoever finds a file in neither can read it: the writer isn't at it.
    private readonly List<Change> queue = [], failed = [];
    private Task writing = Task.CompletedTask;

    /// <param name="bytes">None to delete the file.</param>
    public void Add(string name, byte[]? bytes)
    {
        lock (gate)
        {
            if (queue.Count == 0)
                writing = Task.Run(WriteQueue);
            // Only with the last one: a merge with an earlier change would overtake the files in between.
            else if (queue[^1].Name == name)
                queue.RemoveAt(queue.Count - 1);
            queue.Add(new Change(name, bytes));
        }
    }

    /// <summary>Asks about the folder, with the changes that are not on the disk yet, oldest first. None of them ends meanwhile.</summary>
    public T Look<T>(Func<IEnumerable<Change>, T> ask)
    {
        lock (gate)
            return ask(failed.Concat(queue));
    }

    public void Wait() => writing.Wait();

    /// <summary>Waits, and gives what was refused its last try.</summary>
    public void Finish()
    {
        Wait();
        RetryFailed();
        lock (gate)
            failed.Clear();
    }

    private void WriteQueue()
    {
        for (var isLast = false; !isLast;)
        {
            Change change;
            bool wasFailing;
            lock (gate)
            {
                (change, wasFailing) = (queue[0], failed.Count > 0);
                failed.RemoveAll(older => older.Name == change.Name);
            }
            RetryFailed();
            var reason = TryMake(change);
            if (reason != null && !wasFailing)
                refused(change.Name, reason);
            lock (gate)
            {
                if (reason != null)
                    failed.Add(change);
                queue.Remove(change);
                isLast = queue.Count == 0;
            }
        }
    }

    private void RetryFailed()
    {
        Change[] changes;
        lock (gate)
            changes = [.. failed];
        foreach (var change in changes)
            if (TryMake(change) == null)
                lock (gate)
                    failed.Remove(change);
    }

    /// <returns>None, or why the disk refuses. The old file is then untouched, and no half of the new one is left.</returns>
    private string? TryMake(Change change)
    {
        var path = Path.Combine(folder, change.Name);
        try
        {
            if (change.Bytes != null)
                Replace(path, change.Bytes);
            else if (File.Exists(path))
                File.Delete(path);
            return null;
        }
        catch (Exception exception)
        {
            // Of any kind: one that ended the writer would stop all later saves unseen.
            TryDelete(path + Unfinished);
            return exception.Message;
        }
    }

    private void Replace(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new FileStream(path + Unfinished, FileMode.Create, FileAccess.Write, FileShare.Read | FileShare.Delete, bufferSize: 0);
        file.Write(bytes);
        file.Flush(flushes);
        File.Move(path + Unfinished, path, overwrite: true);
        // Once more for the new name, which a file system may otherwise keep in memory for half a minute.
        file.Flush(flushes);
    }

    private static void TryDelete(string path)
    {
        try
        {
            if (File.Exists(path))
                File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The next write of that name replaces it.
        }
    }

    internal sealed class Change(string name, byte[]? bytes)
    {
        public string Name { get; } = name;

        /// <summary>None for a file that is deleted.</summary>
        public byte[]? Bytes { get; } = bytes;
    }
}
