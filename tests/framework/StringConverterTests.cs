/*
 * Checks how text becomes booleans, numbers, arrays, enums and colours, how lists survive a trip
 * through XML, and which texts pass as base64. The tests call static helpers and need no running
 * game. Two of them replace the current culture, so that a helper which followed the device's
 * number format would give another result. The former culture is kept in a field when the test
 * object is made, and Dispose puts it back.
 */
using System.Globalization;
using System.Xml;
using Quarvel.Air.Utility;

namespace Tests.Framework;

public sealed class StringConverterTests : IDisposable
{
    private readonly CultureInfo before = CultureInfo.CurrentCulture;

    public void Dispose() => CultureInfo.CurrentCulture = before;

    private enum Fruit { None, Apple, Pear }

    /// <summary>Everything is read and written alike on a device that writes a comma in numbers.</summary>
    [Theory]
    [InlineData(".")]
    [InlineData(",")]
    public void Text_becomes_a_value_or_the_default(string decimalPoint)
    {
        // The group sign is an apostrophe so that it cannot coincide with the decimal sign. In the
        // comma case a parse bound to this culture would refuse "0.5".
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = decimalPoint, NumberGroupSeparator = "'" } };

        // A bad piece takes the default while its neighbours keep their values: "#1F" and the
        // empty end of the hex list give 9. FFFFFFFF sets all 32 bits, which is -1. An empty end
        // counts as a piece, so "5#" has two values, but a wholly empty text has none.
        Assert.Multiple(
            () => Assert.True(VZ_StringConverter.StringToBool(" TRUE ")),
            () => Assert.True(StringConverter.StringToBool("1", true)),
            () => Assert.Equal(42, StringConverter.StringToInt(" +42 ")),
            () => Assert.Equal(7, StringConverter.StringToInt("4.2", 7)),
            () => Assert.Equal(7, StringConverter.StringToInt("2147483648", 7)),
            () => Assert.Equal(7, StringConverter.StringToInt(null, 7)),
            () => Assert.Equal([31, 31, -1, 9, 9], StringConverter.StringToHexIntArray("0x1F,1f,FFFFFFFF,#1F,", ',', 9)),
            () => Assert.Equal(18446744073709551615, StringConverter.StringToULong("18446744073709551615")),
            () => Assert.Equal([0.5f, -2, 3], StringConverter.StringToFloatArray("0.5#-2#x", defaultValue: 3)),
            () => Assert.Equal([1, 7, 3], StringConverter.StringToIntArray("1,x,3", ',', 7)),
            () => Assert.Equal([5, 0], StringConverter.StringToIntArray("5#")),
            () => Assert.Empty(StringConverter.StringToIntArray("")),
            () => Assert.Equal([true, false], StringConverter.StringToBoolArray("true#maybe")),
            () => Assert.Equal(["a", "", "b"], StringConverter.StringToStringArray("a,,b")),
            () => Assert.Equal((Fruit.Pear, Fruit.None, Fruit.None), (
                StringConverter.StringToEnum<Fruit>("pear"), StringConverter.StringToEnum<Fruit>("plum"), StringConverter.StringToEnum<Fruit>(null))),
            () => Assert.Equal(new Color(1, 0, 0), StringConverter.StringToColor(" 0xFF0000 ", Color.White)),
            () => Assert.Equal(Color.White, StringConverter.StringToColor("zz", Color.White)));
    }

    [Fact]
    public void A_list_comes_back_from_xml_as_it_was_written()
    {
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = "," } };
        var document = new XmlDocument();
        var root = document.AppendChild(document.CreateElement("Settings"))!;
        XmlUtility.AppendList(root, "Sizes", [0.5f, 3]);
        XmlUtility.AppendList(root, "Flags", [true, false]);
        XmlUtility.AppendValue(root, "Name", "abc");

        // The targets start with stale content. A list is emptied first, even for an absent name,
        // while an array keeps its length and takes just the first value.
        List<float> sizes = [9];
        float[] one = [9];
        List<bool> flags = [];
        List<int> missing = [1];
        XmlUtility.ReadList(root, "Sizes", sizes);
        XmlUtility.ReadList(root, "Sizes", one);
        XmlUtility.ReadList(root, "Flags", flags);
        XmlUtility.ReadList(root, "Missing", missing);

        Assert.Equal([0.5f, 3], sizes);
        Assert.Equal([0.5f], one);
        Assert.Equal([true, false], flags);
        Assert.Empty(missing);
        Assert.Equal("abc", XmlUtility.GetStringValue(root, "Name"));
        Assert.Equal((7, 7), (XmlUtility.GetIntValue(root, "Name", 7), XmlUtility.GetIntValue(root, "None", 7)));
    }

    /// <summary>
    /// What stands before a comma is cut off, so "text," is valid with no bytes, although an empty
    /// text is refused. "QUJ" is one character short of a group of four.
    /// </summary>
    [Theory]
    [InlineData("QUJD", "ABC")]
    [InlineData("data:image/png;base64,QUJD", "ABC")]
    [InlineData("text,", "")]
    [InlineData("QUJ", null)]
    [InlineData("QU=D", null)]
    [InlineData("QU D", null)]
    [InlineData("", null)]
    public void Base64_is_tested_and_decoded(string text, string? decoded)
    {
        Assert.Equal(decoded != null, QZ_Base64Utility.IsBase64(text, out var bytes));
        Assert.Equal(decoded, bytes == null ? null : System.Text.Encoding.ASCII.GetString(bytes));
    }
}
