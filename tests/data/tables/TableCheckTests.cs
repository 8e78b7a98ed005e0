/*
 * Shows that the content check accepts the shipped tables and reports each broken rule at its
 * place. All tests share one ContentCopy, a folder that xUnit makes once for the class. A test
 * changes a file there, mostly through Break, which returns the number of the changed line; then
 * Check reads the whole folder again and the test searches its messages for file, line and rule.
 * Dispose restores the tables after every test, so no change reaches the next one.
 */
namespace Tests.Data;

/// <summary>Breaks the shipped tables in one place and expects the check to name that place and the rule.</summary>
public sealed class TableCheckTests(ContentCopy content) : IClassFixture<ContentCopy>, IDisposable
{
    /// <summary>
    /// Restore empties the folders of tables and texts and copies them again, which also removes
    /// files that a test added. It leaves levels and drawings alone, so a test that touches those
    /// has to put them back itself.
    /// </summary>
    public void Dispose() => content.Restore();

    /// <summary>
    /// The baseline for the other tests: as the unchanged copy gives no problems, whatever they
    /// find comes from their own change.
    /// </summary>
    [Fact]
    public void TheShippedTablesKeepAllRules() => Assert.Empty(content.Check());

    /// <param name="row">Counted from 0, or from the end with -1.</param>
    /// <param name="column">The cell to change; "-" takes the row away, "+" appends <paramref name="value"/> as a row.</param>
    [Theory]
    [InlineData("value", 5, "-", "", "ids count up from 0 without a gap")]
    [InlineData("value", -1, "-", "", "the last id is 148")]
    [InlineData("value", 3, "value", "20", "value 3 is 30")]
    [InlineData("value", 10, "value", "0", "value 10 is at least 1")]
    [InlineData("value", 11, "value", "6", "value 11 is 5")]
    [InlineData("value", 109, "value", "9", "value 109 is the number of levels")]
    [InlineData("value", 127, "value", "1", "value 127 is 0")]
    [InlineData("value", 136, "value", "0", "value 136 is 1 to 4")]
    [InlineData("value", 136, "value", "5", "value 136 is 1 to 4")]
    [InlineData("value", 137, "value", "0", "value 137 is at least 1")]
    [InlineData("value", 139, "value", "9", "value 139 equals DollarLimit")]
    [InlineData("value", 144, "value", "99", "value 144 makes 100")]
    [InlineData("value", 4, "value", "many", "value can't be \"many\"")]
    [InlineData("Group", 0, "+", "0,1,", "a group has a name")]
    [InlineData("ValueGroup", 0, "+", "1,1,2,3,4,5,6,7,8,9,10,11,12,13,14,15,16,17,18,19,20,21,22,23,24,25,26,27,28,29,30,31,0", "every column is filled")]
    [InlineData("KeyValue", 1, "id", "0", "ids are unique")]
    [InlineData("KeyValue", 1, "gkey", "ADNRate", "keys are unique")]
    [InlineData("KeyValue", 0, "-", "", "ADNRate has a row")]
    [InlineData("KeyValue", 0, "gvalue", "0", "ADNRate is a whole number above 0")]
    [InlineData("KeyValue", 1, "gvalue", "2.5", "DollarLimit is a whole number above 0")]
    [InlineData("KeyValue", 2, "gvalue", "1", "LevelGiftOpen is True or False")]
    [InlineData("KeyValue", 3, "gvalue", "", "LevelGiftOpenLevel is a whole number")]
    [InlineData("Array", -1, "-", "", "the last id is 19")]
    [InlineData("Array", 15, "value", "", "lists 2, 15 and 16 are not empty")]
    [InlineData("Array", 7, "value", "1 2 3", "four entries")]
    [InlineData("Array", 13, "value", "1", "two entries")]
    [InlineData("Array", 17, "value", "3", "list 17 names rows of the ad wheel")]
    [InlineData("Item", 3, "id", "9", "the items are 0, 1, 2")]
    [InlineData("Item", -1, "-", "", "all 21 items have a row")]
    [InlineData("Item", 0, "desc1", "Lost", "the text id has a row")]
    [InlineData("Item", 0, "icon", "lost", "icon is a drawing")]
    [InlineData("Item", 0, "value", "1.5", "value can't be \"1.5\"")]
    [InlineData("texts/app", 1, "TextId", "UI_Button_Claim", "text ids are unique")]
    [InlineData("texts/app", 1, "Translation_ID", "", "both languages are filled")]
    [InlineData("texts/app", 1, "Translation_ID", "{0}", "the same placeholders")]
    [InlineData("texts/app", 1, "Translation_ID", "Lanjut →", "the font has every character")]
    [InlineData("texts/cash", 8, "Translation_En", "{0}", "the text of notice 8 holds {0} and {1}")]
    [InlineData("Notice", -1, "-", "", "the last id is 12")]
    [InlineData("Notice", 3, "desc", "Notice_4", "the text of notice n is Notice_n")]
    [InlineData("Tutorial", 1, "step", "1", "chapter and step are unique together")]
    [InlineData("Tutorial", 1, "text", "Lost", "the text id has a row")]
    [InlineData("DollarMax", 4, "dollar_day_max", "1", "the cap rises with each day")]
    [InlineData("Standard", 0, "dollar_min", "0", "the first range begins at -1")]
    [InlineData("Standard", 2, "dollar_min", "1", "each further one where the last ended")]
    [InlineData("Standard", -1, "dollar_max", "99999999", "the last range ends at 2147483647")]
    [InlineData("Standard", 1, "standard", "0.05", "standard is at least 0.1")]
    [InlineData("LevelPrize", 0, "default_reward", "0", "default_reward is above 0")]
    [InlineData("LevelPrize", 2, "dollar_max", "999", "a cash row has")]
    [InlineData("LevelPrize", 2, "reward_max", "55", "a cash row has")]
    [InlineData("OpenLevel", -1, "-", "", "the last id is 7")]
    [InlineData("OpenLevel", 1, "openLevel", "6", "each opens at a level of its own")]
    [InlineData("OpenLevel", 1, "param1", "", "param1 begins with the number of items")]
    [InlineData("PlusStep", 1, "reward_num", "1", "lists of one length")]
    [InlineData("PlusStep", 3, "reward_content_id", "501 502 503 10002", "the offer shows at most 3 items")]
    [InlineData("PlusStep", 0, "reward_content_id", "10001", "the items are 501, 502, 503 and 10002")]
    [InlineData("Bonus", 0, "reward_content_id", "4", "the first item has a picture")]
    [InlineData("Bonus", 2, "reward_num", "55", "cash comes in tens")]
    [InlineData("Bonus", 2, "reward_num", "0", "counts are above 0")]
    [InlineData("Bonus", 2, "reward_content_id", "8", "every item has a row")]
    [InlineData("LevelGift", 1, "level", "3", "each gift has a level of its own")]
    [InlineData("LevelGift", 1, "reward_content_id", "1 601", "a gift holds one to six items")]
    [InlineData("LevelGift", 1, "can_double", "maybe", "can_double can't be \"maybe\"")]
    [InlineData("AdShop", 1, "reward_content_id", "6", "an ad gives one to four items")]
    [InlineData("Diamond", -1, "-", "", "the last id is 5")]
    [InlineData("ShopInfo", 0, "+", "1,0,0,0,0,0,,,,,,1 2,", "Reward has eight counts")]
    [InlineData("LevelDrop", 0, "id", "1", "there is one row, 100")]
    [InlineData("LevelRush", 1, "reward_num", "", "reward_num has a first entry")]
    [InlineData("LevelRush", 0, "reward_num", "1", "row 0 gives nothing")]
    [InlineData("LevelRush", 1, "reward_num", "1 1", "lists of one length")]
    [InlineData("LevelRush", 1, "reward_content_id", "501", "kinds of boosters")]
    [InlineData("LevelRush", 1, "level_down", "2", "level_down is no higher than the row")]
    [InlineData("Turntable", 15, "spin_type", "2", "rows 0 to 15 are the free wheel")]
    [InlineData("Turntable", 16, "reward_num", "55", "cash and coins come in tens")]
    [InlineData("Turntable", 16, "table_weight", "21", "probability is the percentage")]
    [InlineData("Turntable", 24, "+", "24,3,501,1,1,0,0", "wheel 3 has two rows of cash and one of coins")]
    [InlineData("Turntable", 24, "+", "24,3,6,1,50,1,100", "wheel 3 has weight on rows without cash")]
    [InlineData("Turntable", 18, "position", "1", "rows of one place lie next to each other")]
    [InlineData("Turntable", -1, "reward_content_id", "1", "the ad wheel lists cash, then coins, then the rest")]
    [InlineData("LotteryFrag", -1, "-", "", "the last id is 2005")]
    [InlineData("LotteryBubble", 0, "item_id", "2001", "bubbles 1 to 5 give fragments 2005")]
    [InlineData("LotteryRandomBubble", 1, "item_id", "1", "a fragment is 2005, any other prize a booster")]
    [InlineData("LotteryRandomBubble", -1, "weight", "0", "the last row is a booster with weight")]
    [InlineData("LotteryItem", 0, "frag_count", "0", "there is one prize")]
    [InlineData("LotterySpin", -1, "-", "", "the last id is 8")]
    [InlineData("LotterySpin", 8, "+", "9,false,false,502,1,", "the last id is 8")]
    [InlineData("LotterySpin", 0, "big_win_items", "", "slot 1 is the big win")]
    [InlineData("LotterySpin", 1, "item_id", "2005", "a fragment is 2005, any other prize a booster")]
    [InlineData("LotterySpin", -1, "is_frag", "True", "the last slot is a booster")]
    [InlineData("LotterySpinType", -1, "spin_times", "9", "the last row has spin_times -1")]
    [InlineData("LotterySpinWeight", 3, "-", "", "every spin type has every slot")]
    [InlineData("LotterySpinWeight", 3, "probability", "16", "probability is the percentage that both weights give")]
    [InlineData("LotterySpinWeight", -1, "table_weight2", "9", "probability is the percentage that both weights give")]
    [InlineData("LotterySpinLimit", 3, "-", "", "every spin type has every fragment")]
    [InlineData("LotteryReward", 0, "-", "", "ids count up from 1")]
    [InlineData("Treasures", 0, "reward_point", "0", "weights are above 0")]
    [InlineData("Treasures", -1, "reward_type", "2", "each have reward types 1 to 5")]
    public void ABrokenRuleIsNamedWithItsPlace(string table, int row, string column, string value, string rule)
    {
        // The file has to be changed before Check runs. For row 3 of "value" under a header on the
        // first line, this returns 5, so the message must begin with "tables/value.csv:5: ".
        var line = Break(content.Table(table), row, column, value);

        // One change may break several rules, so other problems are allowed beside the expected
        // one, and the rule need only be a part of its message. A row that was taken away has no
        // line left to name, so with "-" the file name is enough.
        Assert.Contains(content.Check(), problem =>
            problem.StartsWith(column == "-" ? ContentCopy.FileOf(table) + ":" : $"{ContentCopy.FileOf(table)}:{line}: ", StringComparison.Ordinal)
                && problem.Contains(rule));
    }

    [Theory]
    [InlineData("DollarMax", "there is a row")]
    [InlineData("LevelPrize", "there is a row")]
    [InlineData("LevelRush", "there is a row")]
    [InlineData("PlusStep", "there are at least two rows")]
    public void TablesThatTheGameCountsOnAreNotEmpty(string table, string rule)
    {
        // Leaves a header and no rows. These problems concern the table as a whole, so their
        // messages carry no line number.
        File.WriteAllText(content.Table(table), "id");

        // Contains on a list compares whole entries, so here the message must match in full,
        // unlike the partial match above.
        Assert.Contains($"tables/{table}.csv: {rule}", content.Check());
    }

    [Fact]
    public void EveryTextThatTheGameNamesHasARow()
    {
        // Takes away the row of UI_Button_Continue, a text that the game's code asks for by name.
        Break(content.Table("texts/app"), 1, "-", "");

        // Single also proves that the removal causes no second problem.
        Assert.EndsWith("missing: UI_Button_Continue", Assert.Single(content.Check()));
    }

    [Fact]
    public void PicturesThatGoWithTheItemsMustBeDrawn()
    {
        var drawing = content.Drawing("item/Collect_Coin_big");
        File.Delete(drawing);
        var problems = content.Check();
        // Written back before the assertion, because a failing assertion throws and would leave
        // the drawing missing for later tests. An empty file is enough, as ContentCopy makes its
        // drawings empty too.
        File.WriteAllText(drawing, "");

        Assert.EndsWith("missing: Collect_Coin_big", Assert.Single(problems));
    }

    [Fact]
    public void ColumnsAndFilesMustBeOnesThatTheGameKnows()
    {
        // Three separate faults in one run show that the check goes on after each of them: an
        // unknown column, a missing file and a file that belongs to no table.
        File.WriteAllText(content.Table("AdShop"), "id,reward\n0,1");
        File.Delete(content.Table("Event"));
        File.WriteAllText(content.Table("Lost"), "id");

        // Compares the complete list, so a further problem would fail the test, for instance one
        // about the columns that AdShop now lacks. Sorting by ordinal makes the result independent
        // of the order in which the check visits the files.
        Assert.Equal(
            [
                "tables/AdShop.csv:1: no column is called \"reward\"; there are id, reward_content_id, reward_num",
                "tables/Event.csv: the file is missing",
                "tables/Lost.csv: the game has no such table",
            ],
            content.Check().Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// Changes one line of a CSV file and returns its number counted from 1, as the messages count.
    /// It works on lines and not on records, so comment lines below the header would count as rows,
    /// and a record must fit on one line.
    /// </summary>
    private static int Break(string file, int row, string column, string value)
    {
        var lines = File.ReadAllLines(file).ToList();
        // Comment lines may stand above the header; the first line without # is the header, and
        // rows are counted from there.
        var header = lines.FindIndex(line => !line.StartsWith('#'));
        // With the header at index 0, row 3 is at index 4. With 20 lines, row -1 is at index 19,
        // the last line.
        var index = row < 0 ? lines.Count + row : header + 1 + row;
        // The new line goes in front of the row with this number. A number equal to the count of
        // rows puts it at the end, and 0 puts it right after the header.
        if (column == "+")
            lines.Insert(index, value);
        else if (column == "-")
            lines.RemoveAt(index);
        else
        {
            // Read by the CSV parser and not split at commas, because a cell in quotes may contain
            // commas itself.
            var cells = CsvText.Read(new StringReader(lines[index])).Single().Cells;
            // A column name that the header lacks gives index -1, and the access throws, so a
            // misspelt name in the test data can't pass unnoticed.
            cells[Array.IndexOf(lines[header].Split(','), column)] = value;
            // All cells are quoted, so that a new value with a comma stays one cell.
            lines[index] = string.Join(',', cells.Select(cell => $"\"{cell}\""));
        }
        File.WriteAllLines(file, lines);
        // After a removal this is the number of the line that moved up, or one past the end, which
        // is why the caller doesn't use it for "-".
        return index + 1;
    }
}
