/*
 * Checks that a log stays within its bound by moving on to a second file, starts empty each time,
 * and bears a disk that refuses it.
 */
namespace Tests.Engine;

public sealed class LogFileTests : IDisposable
{
    private readonly Storage storage = Storage.Temporary();

    public void Dispose() => storage.Dispose();

    [Fact]
    public void The_log_keeps_its_latest_lines_within_the_bound_and_begins_anew_with_each_start()
    {
        using (var log = new LogFile(storage, mostBytes: 16))
            for (var line = 1; line <= 7; line++)
                log.Write($"line {line}");
        Assert.Equal(("line 5\nline 6\n", "line 7\n"), (Read(LogFile.EarlierName), Read(LogFile.Name)));

        using (var log = new LogFile(storage))
            log.Write("again");
        Assert.Equal([LogFile.Name], storage.List());
        Assert.Equal("again\n", Read(LogFile.Name));
    }

    [Fact]
    public void A_log_that_the_disk_refuses_does_not_stop_the_game()
    {
        // A folder under the log's own name makes opening the file fail.
        Directory.CreateDirectory(storage.PathOf(LogFile.Name));
        using var log = new LogFile(storage);
        log.Write("lost");
        Assert.Empty(storage.List());
    }

    private string Read(string name) => File.ReadAllText(storage.PathOf(name));
}
