/*
 * Damages save files on purpose and checks what the game makes of them. Run builds one good
 * record, then Cut and Fill pass spoiled copies to Survives, Kill stops child processes in the
 * middle of saving, and Time measures writes. Report repeats a trial and counts the failures. The
 * child is this same command with WriteForEver, which goes to Write and tells its parent over
 * standard output what has reached the disk.
 */
using System.Diagnostics;
using Engine;

namespace Content;

/// <summary>Does to the player's record what may happen to it: cuts it, fills it with random bytes, kills the game while it saves.</summary>
public sealed class SavesCommand : ICommand
{
    private const string Record = VZ_UserStatus.SaveName;
    private const string WriteForEver = "--write-for-ever";
    /// <summary>
    /// In milliseconds, held against the median and not the slowest write.
    /// </summary>
    private const double LongestWrite = 1;

    /// <summary>
    /// The fixed seed gives Fill the same damage on each run. An instance of Random isn't safe
    /// across threads, so Fill must keep to one trial at a time.
    /// </summary>
    private readonly Random random = new(1);

    public string Name => "saves";

    public string Help => "[--short]  cuts, fills and kills saves some thousand times, and times a write";

    public int Run(string[] arguments)
    {
        // Write loops until the process is killed, so the child never gets past this line.
        if (arguments is [WriteForEver, var saves])
            Write(saves);

        var isShort = arguments.Contains("--short");
        var folder = Directory.CreateTempSubdirectory("saves").FullName;
        try
        {
            var bytes = MakeRecord(folder);
            // The array runs all four trials before any result is judged, so one failure doesn't
            // hide the others.
            bool[] results =
            [
                Cut(folder, bytes, isShort ? 50 : 1),
                Fill(folder, bytes, isShort ? 50 : 2000),
                Kill(folder, isShort ? 8 : 400),
                Time(folder) || isShort, // The tests run the short form, on slow and busy machines too.
            ];
            return results.All(static isGood => isGood) ? 0 : 1;
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    private static Host Start(string folder, bool flushes = false) => new(new HostOptions { Storage = new Storage(folder, flushes) });

    private static byte[] MakeRecord(string folder)
    {
        using var host = Start(folder);
        VZ_UserStatusManager.Instance.SetName("Player");
        VZ_UserStatusManager.Instance.SetIcon([.. Enumerable.Range(0, 200).Select(static i => (byte)i)]);
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.diamondId, 150);
        return host.Storage.Read(Record)!;
    }

    /// <summary>What lies before the cut must stay as it was. A cut between two entries leaves a whole, if older, record.</summary>
    private static bool Cut(string folder, byte[] bytes, int step)
    {
        var ends = new SaveFile(bytes).Entries.ConvertAll(static entry => entry.End);
        return Report("cut short", bytes.Length / step, i =>
        {
            var cut = bytes[..(i * step)];
            // The end of the last whole entry, or 0 if there is none. With ends at 40 and 90, a
            // cut at 60 keeps 40 bytes and counts as damaged; a cut at 90 keeps all 90 and
            // doesn't.
            var kept = ends.LastOrDefault(end => end <= cut.Length);
            return Survives(folder, cut, isDamaged: kept != cut.Length, bytes[..kept]);
        });
    }

    private bool Fill(string folder, byte[] bytes, int times) => Report("filled with random bytes", times, _ =>
    {
        var filled = (byte[])bytes.Clone();
        var start = random.Next(filled.Length);
        // Fills at least one byte and at most up to the end: of 100 bytes with start 90, one to
        // ten.
        random.NextBytes(filled.AsSpan(start, random.Next(filled.Length - start) + 1));
        var kept = new SaveFile(bytes).Entries.LastOrDefault(entry => entry.End <= start).End;
        return Survives(folder, filled, new SaveFile(filled).IsDamaged, bytes[..kept]);
    });

    /// <summary>Whether the record loads, keeps what could be read and a copy of a damaged file, and whether the game then runs and saves.</summary>
    private static bool Survives(string folder, byte[] bytes, bool isDamaged, byte[] kept)
    {
        var copy = Path.Combine(folder, Record + ".damaged");
        // A copy left by the trial before must not pass for one made in this trial.
        File.Delete(copy);
        File.WriteAllBytes(Path.Combine(folder, Record), bytes);

        using (var host = Start(folder))
        {
            _ = new VZ_UserStatus(0);
            host.Storage.WaitForDisk();
            // Only the beginning is compared, as the game may have added entries after what it
            // kept.
            if (!host.Storage.Read(Record).AsSpan().StartsWith(kept))
                return false;
            if (isDamaged && !(File.ReadAllBytes(copy).AsSpan().SequenceEqual(bytes) && host.Log.Lines.Any(static line => line.Kind == LogKind.Error)))
                return false;
        }

        using (Start(folder))
        {
            var status = VZ_UserStatusManager.Instance;
            status.CheckLogin();
            status.FailPackageValid();
            status.SetPlayCount(77);
        }

        // A new host has to read the count from the folder, which shows that the repaired record
        // can be saved again.
        using (Start(folder))
            return VZ_UserStatusManager.Instance.GetPlayCount() == 77;
    }

    private static bool Kill(string folder, int times) => Report("killed while saving", times, i =>
    {
        // Four trials run at once, so each needs a folder of its own.
        var saves = Path.Combine(folder, $"killed{i}");
        using var game = ToolProcess.Start("saves", WriteForEver, saves);
        // Waits for the first count, so there is a finished save before the kill.
        var saved = long.Parse(game.StandardOutput.ReadLine()!);
        Thread.Sleep(Random.Shared.Next(20));
        game.Kill();
        // Counts still in the pipe were saved too. The last line may be torn, "12" for "123",
        // which is why the highest number is kept.
        while (game.StandardOutput.ReadLine() is { } line)
            if (long.TryParse(line, out var later))
                saved = Math.Max(saved, later);
        game.WaitForExit();

        var reader = new VZ_SaveReader(File.ReadAllBytes(Path.Combine(saves, Record)));
        var slots = reader.ReadList<long>("PlayerStatus_0")!;
        // The file may be ahead of the output, as the kill can fall between the save and its line;
        // it must not be behind.
        return !reader.IsDamaged && slots[(int)VZ_UserStatus.StatusType.PlayCount] >= saved;
    }, atOnce: 4);

    /// <summary>The game that gets killed: it says what it has saved.</summary>
    private static void Write(string saves)
    {
        using var host = Start(saves, flushes: true);
        for (var count = 1L; ; count++)
        {
            VZ_UserStatusManager.Instance.SetPlayCount(count);
            // A count may be printed only once it is on disk, or Kill would expect a save that was
            // never finished.
            host.Storage.WaitForDisk();
            Console.WriteLine(count);
        }
    }

    private static bool Time(string folder)
    {
        const int times = 2000;
        using var host = Start(folder, flushes: true);
        var milliseconds = new double[times];
        for (var i = 0; i < times; i++)
        {
            var start = Stopwatch.GetTimestamp();
            VZ_UserStatusManager.Instance.SetPlayCount(i);
            milliseconds[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(milliseconds);
        var median = milliseconds[times / 2];
        Console.WriteLine($"one write of {host.Storage.Read(Record)!.Length} bytes: median {median:0.000} ms, "
            + $"slowest of a hundred {milliseconds[times * 99 / 100]:0.000} ms");
        return median <= LongestWrite;
    }

    private static bool Report(string what, int times, Func<int, bool> survives, int atOnce = 1)
    {
        var lost = 0;
        Parallel.For(0, times, new ParallelOptions { MaxDegreeOfParallelism = atOnce }, i =>
        {
            // Trials may run on several threads, where a plain increment could lose a count.
            if (!survives(i))
                Interlocked.Increment(ref lost);
        });
        Console.WriteLine($"{what} {times} times: {(lost == 0 ? "nothing lost" : $"{lost} saves lost")}");
        return lost == 0;
    }
}
