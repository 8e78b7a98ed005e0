/*
 * Checks the Protobuf codec in both directions and the archives that carry objects to and from
 * JSON. The codec builds its messages from a schema and answers null for data that does not fit,
 * whereas a broken schema or an unreadable archive value throws. Sample stands for a game record:
 * its Serialize method serves reading and writing alike. The transport tests borrow Codec to build
 * a reply of their own.
 */
using System.Text.Json.Nodes;
using TamselFramework;

namespace Tests.Net;

/// <summary>The codec against bytes worked out by hand, and the archives.</summary>
public sealed class WireTests : IDisposable
{
    public static readonly ProtobufCodec Codec = new(File.ReadAllText(Path.Combine(Repository.Root, "content/json/protos.json")));

    /// <summary>
    /// New for each case, so its log starts without errors from another one.
    /// </summary>
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// A tag is the field number times 8 plus the wire type: LevelId is field 4, so 0x20, and 300
    /// follows as AC 02, low seven bits first. Empty texts and zeros are written too, or decoding
    /// could not give the same JSON back. A negative number takes ten bytes.
    /// </summary>
    [Theory]
    [InlineData("unlocklevel_request", """{"HTTPUUID":"1","UDID":"","FriendUDID":"\u00e9","LevelId":300}""", "0A0131 1200 1A02C3A9 20AC02")]
    [InlineData("purchaseitem_respond", """{"Code":3,"verified":0}""", "1803 3000")]
    [InlineData("uploadmainlevle_request", """{"Progress":-1}""", "18FFFFFFFFFFFFFFFFFF01")]
    [InlineData("uploaduserkitchen_request", """{"CookingBegin":4294967296,"RecipeIds":[1,128]}""", "188080808010 2203018001")]
    [InlineData("fetchrank_respond", """{"Scores":[{"UDID":"a","Score":"7"},{"UDID":"b"}]}""", "2A060A0161120137 2A030A0162")]
    public void A_message_is_these_bytes(string message, string json, string hex)
    {
        Assert.Equal(Bytes(hex), Codec.Encode(message, JsonNode.Parse(json)!.AsObject()));
        Assert.Equal(json, CompactJson.Write(Codec.Decode(message, Bytes(hex))));
    }

    /// <summary>
    /// 0x20 brings one number for field 4 and 0x22 a packed run of them; both add to the same list.
    /// </summary>
    [Theory]
    [InlineData("2001 2002 22020304", """{"RecipeIds":[1,2,3,4]}""")] // single numbers, then packed ones
    [InlineData("7A0161 7D01020304 1803", """{"Code":3}""")] // unknown fields
    [InlineData("1A0103", null)] // a number sent as a text
    [InlineData("0801", null)] // a text sent as a number
    [InlineData("0A0531", null)] // shorter than it says
    [InlineData("1880", null)] // a number without an end
    [InlineData("220180", null)] // the same within a list
    [InlineData("00", null)] // field 0
    [InlineData("7C", null)] // the end of a group that never began
    [InlineData("0AFFFFFFFF0F", null)] // a length below 0
    public void Odd_bytes_are_read_or_give_no_object(string hex, string? json) =>
        Assert.Equal(json, Codec.Decode("fetchrecipeids_respond", Bytes(hex))?.ToJsonString());

    /// <summary>
    /// An empty list gives a body of no bytes, which differs from null. 4294967296 is 2 to the 32nd
    /// and does not fit these ids.
    /// </summary>
    [Theory]
    [InlineData("""{"RecipeIds":[]}""", "")]
    [InlineData("""{"Other":1}""", null)]
    [InlineData("""{"UDID":1}""", null)]
    [InlineData("""{"RecipeIds":[1,"2"]}""", null)]
    [InlineData("""{"RecipeIds":[4294967296]}""", null)]
    public void An_empty_list_is_left_out_and_what_the_schema_lacks_gives_no_body(string json, string? hex) =>
        Assert.Equal(hex is null ? null : Bytes(hex), Codec.Encode("uploadrecipeids_request", JsonNode.Parse(json)!.AsObject()));

    /// <summary>
    /// A field is a number and a kind. Refused are an unknown kind, a number used twice, the number
    /// 0 and a message defined twice.
    /// </summary>
    [Theory]
    [InlineData("""{"m":{"a":[1,"float"]}}""")]
    [InlineData("""{"m":{"a":[1,"string"],"b":[1,"int32"]}}""")]
    [InlineData("""{"m":{"a":[0,"string"]}}""")]
    [InlineData("""{"m":{},"m":{}}""")]
    public void A_broken_schema_is_refused(string schema) => Assert.Throws<FormatException>(() => new ProtobufCodec(schema));

    /// <summary>
    /// Fields that are missing keep their values, and list items are added to the 9 already there.
    /// A nested object may also come as JSON text. At "x" the list stops with one logged error, so
    /// 3 is lost, yet the rows are still read. A number beyond a byte or a wrong shape throws.
    /// </summary>
    [Theory]
    [InlineData("""{}""", "0 kept [9] []", 0)]
    [InlineData("""{"n":"12","inner":{"UDID":5},"list":[1,"2"],"rows":[{"Score":"3"},"{\"Score\":\"4\"}"]}""", "12 5 [9,1,2] [3,4]", 0)]
    [InlineData("""{"inner":"{\"UDID\":\"as text\"}"}""", "0 as text [9] []", 0)]
    [InlineData("""{"inner":{"UDID":null},"list":[1,"x",3],"rows":[{"Score":"3"}]}""", "0  [9,1] [3]", 1)]
    [InlineData("""{"n":256}""", null, 0)]
    [InlineData("""{"inner":[1]}""", null, 0)]
    [InlineData("""{"list":7}""", null, 0)]
    [InlineData("""{"rows":[7]}""", null, 0)]
    public void An_archive_reads_by_way_of_the_text(string json, string? read, int errors)
    {
        var (sample, archive) = (new Sample(), new ArchiveI(JsonNode.Parse(json)!.AsObject()));
        if (read is null)
            Assert.Throws<FormatException>(() => archive.DoSomething(sample));
        else
        {
            archive.DoSomething(sample);
            Assert.Equal(read, $"{sample.N} {sample.Inner.UDID} [{string.Join(',', sample.List)}] [{string.Join(',', sample.Rows.Select(row => row.Score))}]");
        }
        Assert.Equal(errors, host.Log.Lines.Count(line => line.Kind == LogKind.Error));
    }

    [Fact]
    public void A_record_can_be_written_once()
    {
        var (sample, json) = (new Sample { Rows = { new() { UDID = "a" }, new() { Score = "1" } } }, new JsonObject());
        new ArchiveO(json).DoSomething(sample);
        Assert.Equal("""{"n":0,"inner":{"UDID":"kept","Score":""},"list":[9],"rows":[{"UDID":"a","Score":""},{"UDID":"","Score":"1"}]}""", json.ToJsonString());
        // The keys are already in the object, and a second write may not replace them.
        Assert.Throws<ArgumentException>(() => new ArchiveO(json).DoSomething(sample));
    }

    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));

    /// <summary>
    /// Its starting values, "kept" and 9, show whether reading replaced, extended or left a field.
    /// </summary>
    private sealed class Sample : ISerializable
    {
        public readonly FriendScore Inner = new() { UDID = "kept" };
        public readonly List<int> List = [9];
        public readonly List<FriendScore> Rows = [];
        public byte N;

        /// <summary>
        /// The order here is the order of the keys in the JSON. N is passed by reference to be set;
        /// the others are filled in place.
        /// </summary>
        public void Serialize(IArchive archive)
        {
            archive.DoSomething("n", ref N);
            archive.DoSomething("inner", Inner);
            archive.DoSomething("list", List);
            archive.DoSomething("rows", Rows);
        }
    }
}
