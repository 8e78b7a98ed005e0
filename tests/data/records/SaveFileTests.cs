/*
 * Fixes the layout of the save file and checks that values, unknown entries and undamaged
 * neighbours survive in it. Save writes entries with a new VZ_SaveWriter and commits them to one
 * file in the host's storage; Read opens that file with a new VZ_SaveReader. The byte and id tests
 * hold the format still, because a writer and a reader changed together would pass the others and
 * yet fail on files already stored.
 */
using System.Text;

namespace Tests.Data.Records;

public sealed class SaveFileTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ListHasTheBytesThatEveryVersionReads()
    {
        Save(writer => writer.WriteList("LevelStars_0", [3, 2]));

        // 0C is the 12 bytes of the tag, and 14000000, lowest byte first, is 20: the bytes that
        // follow, with the closing 7B. 5608A8E2 is the id of int, E2A80856, in the same byte
        // order, and the numbers after it are the count 2 and the values 3 and 2.
        Assert.Equal(
            "7E0C" + Convert.ToHexString(Encoding.UTF8.GetBytes("LevelStars_0")) + "1400000053FF5608A8E200020000000300000002000000" + "7B",
            Convert.ToHexString(host.Storage.Read("File")!));
    }

    [Fact]
    public void DictionaryNamesTheTypeOfItsValuesBeforeThatOfItsKeys()
    {
        Save(writer => writer.WriteDictionary("d", new Dictionary<string, int> { ["k"] = 7 }));

        // The id of int, the value type, stands before FDE9F1EE, the id of string, although the
        // key k is written before its value 7.
        Assert.Equal("7E01641700000052FF5608A8E2EEF1E9FD000001000000016B070000007B", Convert.ToHexString(host.Storage.Read("File")!));
    }

    [Fact]
    public void TypesHaveTheirIds()
    {
        (uint Expected, uint Found)[] ids =
        [
            (0xE2A80856, Id<int>()), (0xBB565D87, Id<long>()), (0xAD4D7C9C, Id<bool>()), (0x369FC2DB, Id<byte>()),
            (0xFDE9F1EE, Id<string>()), (0x0080CA22, Id<double>()), (0x84AE0090, Id<GiftType>()), (0x7A68AE86, Id<MessageData>()),
            (0x1C7AB320, Id<NoticeData>()), (0xA8B31822, Id<IAPData>()), (0xBDCBFBAF, Id<MyReward>()), (0xE3FBE02A, Id<RewardList>()),
            (0xF54FEB2A, Id<VZ_Quest>()),
        ];

        // Entries name their type by these ids, as the byte tests show, so a changed id would no
        // longer match files already stored.
        Assert.All(ids, static id => Assert.Equal(id.Expected, id.Found));

        static uint Id<T>() => (uint)VZ_SaveTypesInit.Find<T>().Id;
    }

    [Fact]
    public void AllKindsComeBack()
    {
        var receipt = new IAPData("r", "item", IAPData.IAPState.Failed, extra: new() { ["a"] = "b" });
        Save(writer =>
        {
            writer.Write("text", "für \"dich\"");
            writer.Write("none", (string?)null);
            writer.Write("letter", 'ü');
            writer.Write("price", 2.01m);
            writer.Write("tiny", (sbyte)-2);
            writer.Write("huge", ulong.MaxValue);
            writer.WriteHashSet("set", new HashSet<string> { "x", "y" });
            writer.WriteArray("array", new[] { long.MaxValue, -1 });
            writer.WriteDictionary("receipts", new Dictionary<string, IAPData> { ["r"] = receipt });
            writer.WriteList("messages", [new MessageData("friend", 12, MessageData.MState.Ignore)]);
            writer.WriteList("rewards", [new MyReward(GiftType.Lives, 3)]);
            writer.WriteList("lists", [new RewardList([1]), new RewardList([2])]);
        });

        var reader = Read();
        Assert.Equal("für \"dich\"", reader.Read("text", ""));
        // A null string is stored as an entry and comes back empty; the default is only for a tag
        // that is absent.
        Assert.Equal("", reader.Read("none", "other"));
        Assert.Equal(('ü', 2.01m, (sbyte)-2, ulong.MaxValue),
            (reader.Read("letter", ' '), reader.Read("price", 0m), reader.Read("tiny", (sbyte)0), reader.Read("huge", 0ul)));
        Assert.Equal(["x", "y"], reader.ReadHashSet<string>("set")!.Order());
        Assert.Equal([long.MaxValue, -1], reader.ReadArray<long>("array")!);
        var read = reader.ReadDictionary<string, IAPData>("receipts")!["r"];
        Assert.Equal(("item", IAPData.IAPState.Failed, "b"), (read.ItemID, read.State, read.tokens["a"]));
        var message = reader.ReadList<MessageData>("messages")!.Single();
        Assert.Equal(("friend", 12, (byte)2), (message.FriendUDID, message.Value, message.State));
        Assert.Equal(3, reader.ReadList<MyReward>("rewards")!.Single().value);
        // The outer list keeps its two elements, but what each RewardList holds is not stored.
        Assert.All(reader.ReadList<RewardList>("lists")!, list => Assert.Empty(list.list));
        Assert.Equal(2, reader.ReadList<RewardList>("lists")!.Count);
        Assert.False(reader.IsDamaged);
    }

    [Fact]
    public void EntriesThatAreNoLongerWrittenStay()
    {
        Save(writer =>
        {
            writer.Write("old", 7);
            writer.Write("kept", 1);
        });
        Save(writer => writer.Write("kept", 2));
        // The second save that leaves out "old" shows that an entry carried over once is carried
        // over again.
        Save(writer => writer.Write("kept", 3));

        Assert.Equal((7, 3), (Read().Read("old", 0), Read().Read("kept", 0)));
    }

    /// <summary>Each case harms the middle one of three entries; the others must not suffer.</summary>
    [Theory]
    [InlineData("marker", 0, 1)]
    [InlineData("tag", 2, 0xFF)]
    [InlineData("length", 5, 0x70)]
    [InlineData("collection", 9, 84)]
    [InlineData("type", 11, 0)]
    [InlineData("count", 18, 0x7F)]
    public void DamageCostsOnlyTheEntryThatItHits(string what, int offset, byte value)
    {
        Save(writer => writer.WriteList("a", [1]));
        // The file holds only entry a at this point, so its length is the offset at which bbb
        // begins in the next file.
        var start = host.Storage.Read("File")!.Length;
        Save(writer =>
        {
            writer.WriteList("a", [1]);
            writer.WriteList("bbb", [2, 2]);
            writer.WriteList("c", [3]);
        });
        var bytes = host.Storage.Read("File")!;
        // Offsets count from the marker of bbb: its tag starts at 2, the length at 5, the
        // collection kind at 9, the type id at 11 and the count at 16. Offset 18 is the third byte
        // of the count, so 7F there turns 2 into 8,323,074, far more than the entry can hold.
        bytes[start + offset] = value;

        var reader = new VZ_SaveReader(bytes);
        Assert.Equal([1], reader.ReadList<int>("a")!);
        Assert.Equal([3], reader.ReadList<int>("c")!);
        // Read before IsDamaged is asked, so that damage noticed only while reading the entry
        // counts too.
        reader.ReadList<int>("bbb");
        Assert.True(reader.IsDamaged, what);
    }

    /// <summary>
    /// Each call uses a new writer, so anything from an earlier call can reach the new file only by
    /// way of the stored one.
    /// </summary>
    private void Save(Action<VZ_SaveWriter> write)
    {
        var writer = new VZ_SaveWriter("File");
        write(writer);
        writer.Commit();
    }

    private VZ_SaveReader Read() => new(host.Storage.Read("File")!);
}
