/*
 * Prints each entry of a save file with its tag and a readable value. The kind of a value isn't
 * looked up: Describe tries the readers in forms one after the other and takes the first that
 * leaves its VZ_SaveReader undamaged. Damaged entries are named but not read, and a damaged file
 * still gets its whole listing.
 */
using Engine;
using VeskarUtils;

namespace Content;

/// <summary>Lists what a save file holds.</summary>
public sealed class DumpCommand : ICommand
{
    private const int LongestValue = 160;

    private delegate object? Form(VZ_SaveReader reader, string tag);

    /// <summary>
    /// The order decides, as the first form that fits wins. Thirteen types in six shapes make 78
    /// tries at most.
    /// </summary>
    private static readonly Form[] forms =
    [
        .. FormsOf<int>(), .. FormsOf<long>(), .. FormsOf<bool>(), .. FormsOf<byte>(), .. FormsOf<float>(), .. FormsOf<double>(), .. FormsOf<string>(),
        .. FormsOf<MessageData>(), .. FormsOf<NoticeData>(), .. FormsOf<IAPData>(), .. FormsOf<VZ_Quest>(), .. FormsOf<MyReward>(), .. FormsOf<RewardList>(),
    ];

    public string Name => "dump";

    public string Help => "FILE  lists the entries of a save file";

    public int Run(string[] arguments)
    {
        if (arguments is not [var path] || !File.Exists(path))
        {
            Console.Error.WriteLine("usage: content dump FILE");
            return 2;
        }

        using var host = new Host();
        var file = new SaveFile(File.ReadAllBytes(path));
        foreach (var entry in file.Entries)
            Console.WriteLine($"{entry.Tag,-28} {(entry.IsIntact ? Describe(file.Bytes[entry.Start..entry.End], entry.Tag) : "damaged")}");
        if (file.IsDamaged)
            Console.WriteLine("The file is damaged.");
        return 0;
    }

    private static string Describe(byte[] entry, string tag)
    {
        foreach (var read in forms)
        {
            // Each try gets a reader of its own, so that neither position nor damage carries over
            // from a failed one.
            var reader = new VZ_SaveReader(entry);
            var value = read(reader, tag);
            if (reader.IsDamaged)
                continue;

            // Status slots are told by type and tag together; other lists of longs are printed as
            // JSON.
            if (value is List<long> slots && tag.StartsWith("PlayerStatus"))
                return DescribeSlots(slots);
            var text = JsonHelper.Serialize(value);
            return text.Length > LongestValue ? text[..LongestValue] + "..." : text;
        }
        return "a value of an unknown kind";
    }

    /// <summary>
    /// The index of a slot is its StatusType, so it must be taken before the zeros are dropped, as
    /// Index() does here.
    /// </summary>
    private static string DescribeSlots(List<long> slots) =>
        string.Concat(slots.Index().Where(static slot => slot.Item != 0)
            .Select(static slot => $"\n    {slot.Index,3} {(VZ_UserStatus.StatusType)slot.Index} = {slot.Item}"));

    private static Form[] FormsOf<T>() =>
    [
        static (reader, tag) => reader.Read<T?>(tag, default),
        static (reader, tag) => reader.ReadList<T>(tag),
        static (reader, tag) => reader.ReadHashSet<T>(tag),
        static (reader, tag) => reader.ReadArray<T>(tag),
        static (reader, tag) => reader.ReadDictionary<int, T>(tag),
        static (reader, tag) => reader.ReadDictionary<string, T>(tag),
    ];
}
