/*
 * Checks what the value, key-value and array managers make of a small set of tables: group
 * overrides, conversion of text settings, and the answers given when a row is missing. The player
 * is created with the tables as text, and tests steer the result through Status, for example the
 * install source or the number of tickets bought. To try other tables, a test sets TablesText and
 * restarts the player.
 */
using Tests.Data.Records;

namespace Tests.Data;

public sealed class ValueTests : IDisposable
{
    /// <summary>
    /// The rows are chosen for their gaps and repeats: "spring" and "limit" occur twice, the group
    /// "lost" points to row 9, which ValueGroup lacks, and Array has only the rows 0, 2 and 11.
    /// </summary>
    private readonly Player player = new("""
        {
          "value": [{"id": 0, "value": 7}, {"id": 76, "value": 1}, {"id": 80, "value": 2}, {"id": 109, "value": 3}],
          "Group": [{"id": 0, "name": "spring", "value": 2}, {"id": 1, "name": "spring", "value": 3}, {"id": 2, "name": "lost", "value": 9}],
          "ValueGroup": [{"id": 2, "value_81": 20}, {"id": 3, "value_81": 30}],
          "KeyValue": [
            {"id": 0, "gkey": "limit", "gvalue": "24"}, {"id": 1, "gkey": "limit", "gvalue": " 25 "},
            {"id": 2, "gkey": "big", "gvalue": "4294967297"}, {"id": 3, "gkey": "half", "gvalue": "0.5"},
            {"id": 4, "gkey": "on", "gvalue": "True"}, {"id": 5, "gkey": "one", "gvalue": "1"},
            {"id": 6, "gkey": "utc", "gvalue": "2021-06-01T00:00:00UTC"}, {"id": 7, "gkey": "local", "gvalue": "2021-06-01T00:00:00"},
            {"id": 8, "gkey": "blank", "gvalue": "2021-06-01 00:00:00"}
          ],
          "Array": [{"id": 0, "value": [10, 25]}, {"id": 2, "value": [50, 100, 150]}, {"id": 11, "value": [1, 2, 3, 4]}]
        }
        """);

    private static VZ_GameKeyValueManager Settings => VZ_GameKeyValueManager.Instance;

    private static VZ_GameArrayManager Lists => VZ_GameArrayManager.Instance;

    public void Dispose() => player.Dispose();

    /// <summary>
    /// For "spring" and 80, the first Group row of that name gives 2, and row 2 of ValueGroup holds
    /// 20 in value_81, which replaces the plain 2. Ids without such a column, 76 and 109, keep
    /// their plain value, and id 1, which has no row at all, gives -9999.
    /// </summary>
    [Theory]
    [InlineData("", 80, 2)]
    [InlineData("spring", 80, 20)]
    [InlineData("lost", 80, 2)] // its row of values is missing
    [InlineData("spring", 76, 1)]
    [InlineData("spring", 109, 3)]
    [InlineData("spring", 1, -9999)]
    public void AGroupHasItsOwnValues(string group, int id, int expected)
    {
        Status.SetInstallsSources(group);

        Assert.Equal(expected, VZ_GameValueManager.Instance.GetIntValue(id));
    }

    [Fact]
    public void AMissingValueReadsRowZeroAndThatOneZero()
    {
        // There is no row 148, so row 0 with its 7 answers; once the tables are empty, that row is
        // missing too and the value is 0.
        Assert.Equal(7, VZ_GameValueManager.Instance.GetValue(148).Value);

        player.TablesText = "{}";
        player.Restart();
        Assert.Equal(0, VZ_GameValueManager.Instance.GetValue(148).Value);
    }

    [Fact]
    public void SettingsAreReadAsTheTypeAskedFor()
    {
        // The later "limit" row wins and its blanks are ignored. 4294967297 is 2^32 + 1, so only
        // the lowest 32 bits are left as an int, which gives 1.
        Assert.Equal((25, 1, 0.5f), (Settings.IntValue("limit"), Settings.IntValue("big"), Settings.FloatValue("half")));
        Assert.Equal((true, false), (Settings.BoolValue("on"), Settings.BoolValue("one")));
        Assert.Equal(TimeSpan.FromSeconds(0.5), Settings.TimeSpanValue("half"));
        // Without a suffix the time is taken as it stands, with "UTC" it is moved to the player's
        // local time, and a blank in place of the T makes it unreadable, which gives MinValue.
        Assert.Equal(new DateTime(2021, 6, 1), Settings.DateTimeValue("local"));
        Assert.Equal(player.Clock.ToLocal(new DateTime(2021, 6, 1)), Settings.DateTimeValue("utc"));
        Assert.Equal(DateTime.MinValue, Settings.DateTimeValue("blank"));

        Assert.Equal(0, Settings.IntValue("none"));
        // A missing key is logged twice: once by the lookup, then by the parser, which gets no
        // text to show after the slash.
        Assert.Equal(
            ["[KeyValue] Key Not Find! none", "[KeyValue] Long Parse Error: none/"],
            player.Log.Lines.TakeLast(2).Select(line => line.Text));
    }

    [Fact]
    public void ListsStandInForMissingRewards()
    {
        // Reward 1 for the chick comes from row 11 of the table; the four-number lists for 7 and 2
        // are not in the table and so are built-in substitutes. Arguments out of range give null.
        Assert.Null(Lists.GetWelcomeBackReward(5));
        Assert.Equal([50, 2, 0, 1], Lists.GetWelcomeBackReward(7));
        Assert.Null(Lists.GetChickReward(-1));
        Assert.Equal([1, 2, 3, 4], Lists.GetChickReward(1));
        Assert.Equal([52, 4, 0, 3], Lists.GetChickReward(2));
        Assert.True(Lists.NeedFBLikeInLevel(8));
        Assert.False(Lists.NeedFBInLevel(8));
        Assert.Equal(0, Lists.GetLevelRushDuration(false));
    }

    /// <summary>
    /// The count of tickets already bought is the index into 50, 100, 150, and is held at the last
    /// entry, so 9 still costs 150.
    /// </summary>
    [Theory]
    [InlineData(0, 50)]
    [InlineData(2, 150)]
    [InlineData(9, 150)]
    public void TicketsGrowDearerUpToTheLastPrice(int bought, int price)
    {
        Status.SetChristmasPurchasedTicket(bought);

        Assert.Equal(price, Lists.GetChristmasTicketPrice());
    }

    [Fact]
    public void ARatingIsAskedForOnceALevel()
    {
        // Level 25 is in the list of row 0 and 24 is not; after 25 is stored as the highest level
        // asked about, it no longer qualifies.
        Assert.True(Lists.NeedRatingInLevel(25));
        Assert.False(Lists.NeedRatingInLevel(24));
        Status.SetRatingMaxLevel(25);
        Assert.False(Lists.NeedRatingInLevel(25));
    }
}
