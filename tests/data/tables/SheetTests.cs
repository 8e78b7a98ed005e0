/*
 * Checks the two CSV readers: how they split a sheet into rows, convert cells, skip lines and
 * report errors. The tests pass sheet text straight to a reader, which hands each record to
 * ParseData of the row types at the end of the class, and then compare those rows. The host is
 * made first because its log receives the readers' messages.
 */
using System.Globalization;
using CSVUtility;
using VeskarUtils;

namespace Tests.Data;

public sealed class SheetTests : IDisposable
{
    /// <summary>
    /// In this raw string the \n in row b is a backslash and an n, which the reader turns into a
    /// line break, while the last cell holds a real line break in quotes.
    /// </summary>
    private const string Sheet = """
        # comment
        name,number, list ,text
        notes,,,
        a,0.5,"1,x,3","said ""hi"", left"
        ,1,,

        # comment
        b,2, , one\ntwo
        "c",x,4,"
        "
        """;

    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void RowsBeginAfterTheNotes()
    {
        var rows = CSVReader.ParseCSVFileWithContent<Row>(Sheet, 4, "a/sheet");

        Assert.Equal(["a", "b", "c"], rows.Select(row => row.GetPrimaryKeyValue()));
        // Comments and blank lines don't count, but the row without a name does: it takes index 2,
        // is logged and left out, so b has 3.
        Assert.Equal([1, 3, 4], rows.Select(row => row.Index));
        Assert.Equal([0.5f, 2, -1], rows.Select(row => row.Number));
        Assert.Equal([1, 0, 3], rows[0].List!);
        Assert.Null(rows[1].List);
        Assert.Equal(["said \"hi\", left", "one\ntwo", "\n"], rows.Select(row => row.Text));
        Assert.Equal("CSV parse error: value is null, path: a/sheet, index: 2", Assert.Single(host.Log.Lines).Text);
    }

    [Fact]
    public void NumbersMeanTheSameOnEveryDevice()
    {
        // German writes decimals with a comma, so parsing by the current culture would not read
        // "0.5" as a half.
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");

        Assert.Equal(0.5f, CSVReader.ParseCSVFileWithContent<Row>(Sheet)[0].Number);
    }

    [Fact]
    public void OnlyOneOfTheTwoReadersSkipsNotes()
    {
        // CSVReader drops the line after the header as notes, while VZ_CSVReader returns it as
        // data, even though PlainRow's key is empty.
        const string notes = "name,number\nnotes,1";

        Assert.Empty(CSVReader.ParseCSVFileWithContent<Row>(notes));
        Assert.Single(VZ_CSVReader.ParseCSVFileWithContent<PlainRow>(notes));
    }

    /// <summary>
    /// One record has too few fields, the other a quote that is never closed.
    /// </summary>
    [Theory]
    [InlineData("a,b\nnotes,1\n1")]
    [InlineData("a,b\nnotes,1\n\"1,2")]
    public void ABrokenRecordEndsTheReading(string sheet) =>
        Assert.Throws<FormatException>(() => CSVReader.ParseCSVFileWithContent<Row>(sheet));

    [Fact]
    public void AMissingSheetIsLogged()
    {
        Assert.Null(CSVReader.ParseCSVFile<Row>("no/sheet"));
        Assert.Contains(host.Log.Lines, line => line.Text == "Can not find csv at no/sheet");
    }

    [Fact]
    public void ASheetOfVariablesSetsThem()
    {
        // Each row sets the static field with its name. The type may be written in any case, and a
        // name without a field is only logged.
        CSVReader.ParseCSVFileWithContent<Settings>("name,value,type\nnotes,,\nSpeed,1.5,float\nCount,3,INT\nLost,1,int");

        Assert.Equal((1.5f, 3), (Settings.Speed, Settings.Count));
        Assert.Contains(host.Log.Lines, line => line.Text == "No valid var type found, name = Lost. Is it server only?");
    }

    private sealed class Row : CSVData
    {
        public long Index { get; private set; }
        public float Number { get; private set; }
        public int[]? List { get; private set; }
        public string Text { get; private set; } = "";
        private string name = "";

        public override string GetPrimaryKeyValue() => name;

        public override void ParseData(long index, int fieldCount, string[] headers, string[] values)
        {
            Index = index;
            name = ReadString("name", headers, values);
            // The last argument is the value for cells that aren't numbers, such as the x of row
            // c.
            Number = ReadFloat("number", headers, values, -1);
            List = ReadIntArray("list", headers, values);
            Text = ReadString("text", headers, values);
        }
    }

    private sealed class PlainRow : VZ_CSVData
    {
        public override string GetPrimaryKeyValue() => "";

        public override void ParseData(long index, int fieldCount, string[] headers, string[] values) { }
    }

    private sealed class Settings : CSVAutoTypeVar<Settings>
    {
        public static float Speed = 0;
        public static int Count = 0;

        public override string GetPrimaryKeyValue() => "";
    }
}
