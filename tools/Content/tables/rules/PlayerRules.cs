/*
 * Puts rules to the tables of groups, items, numbered values, settings and lists. Besides single
 * rows it compares tables with each other and with the content folders: the level count, the
 * pictures in art/ and the texts must agree with what the tables say. The local functions Value
 * and Setting each narrow a rule for the whole table to one row.
 */
using System.Globalization;

namespace Content;

/// <summary>Values, lists, items and whatever else describes the player.</summary>
internal static class PlayerRules
{
    private const int MostLevels = 5000;

    public static void Check(TableChecker check)
    {
        Values(check);
        Settings(check);
        Lists(check);

        check.Each<GDEGroupData>("a group has a name, or every player without an install source belongs to it", row => row.name != "");
        // Reflection takes in new columns by itself, but the cast needs each column except id to
        // be an int.
        check.Each<GDEValueGroupData>("every column is filled, for a 0 replaces the value too", row =>
            typeof(GDEValueGroupData).GetProperties().All(column => column.Name == "id" || (int)column.GetValue(row)! != 0));

        // With unique ids and an equal count, the rules below let the table hold exactly these 21
        // items, in any order. A new item must be added here too. The plane is absent because
        // ItemCatalogue supplies it.
        int[] items = [0, 1, 2, 3, 4, 5, 6, 7, 401, 402, 403, 501, 502, 503, 601, 1001, 2001, 2002, 2003, 2004, 2005];
        check.Unique<GDEItemData, int>("ids are unique", row => row.id);
        check.Each<GDEItemData>($"the items are {string.Join(", ", items)}", row => items.Contains(row.id));
        check.Whole<GDEItemData>($"all {items.Length} items have a row", rows => rows.Count == items.Length);
        check.KnownText<GDEItemData>(row => row.desc1);

        var pictures = ArtContent.Names(check.Folders);
        check.Each<GDEItemData>("icon is a drawing in art/", row => pictures.Contains(row.icon));
        // Without items, the catalogue gives just the pictures it adds itself: the plane, the
        // prizes and the regional sprites. The icons in the table are checked row by row above.
        var others = ItemCatalogue.Of([]);
        var missing = others.ItemList.Select(item => item.ItemImage!).Concat(others.SpriteList)
            .Select(picture => picture.Name).Where(name => !pictures.Contains(name)).ToList();
        check.Whole<GDEItemData>($"art/ has the pictures that go with the items; missing: {string.Join(", ", missing)}", _ => missing.Count == 0);
    }

    private static void Values(TableChecker check)
    {
        check.Ids<GDEvalueData>(row => row.id, 0, 148);
        // Passes when no row has the id; the rule on ids above reports that case.
        void Value(int id, string rule, Func<int, bool> holds) =>
            check.Each<GDEvalueData>($"value {id} {rule}", row => row.id != id || holds(row.value));

        Value(3, "is 30, as the countdown of lives goes in steps of 30 minutes", value => value == 30);
        Value(10, "is at least 1", value => value >= 1);
        Value(11, "is 5, as the offer of lives ends above 4", value => value == 5);
        Value(127, "is 0, or the review mode is on", value => value == 0);
        Value(136, "is 1 to 4, as the banners between the spins of a series count up to 3", value => value is >= 1 and <= 4);
        Value(137, "is at least 1", value => value >= 1);

        var count = LevelContent.MainLevels(check.Folders).Count();
        // Adding or removing a main level therefore means changing value 109 as well.
        Value(109, $"is the number of levels, {count}, and at most {MostLevels}", value => value == count && value <= MostLevels);

        // Grouping first keeps a repeated id from making ToDictionary throw; an id without a row
        // counts as 0.
        var byId = check.Rows<GDEvalueData>().GroupBy(row => row.id).ToDictionary(rows => rows.Key, rows => rows.First().value);
        int Of(int id) => byId.GetValueOrDefault(id);
        // Reported at row 144 even if 142 or 143 is the wrong one. For example, 50, 30 and 20
        // pass.
        Value(144, "makes 100 together with 142 and 143", _ => Of(142) + Of(143) + Of(144) == 100);
        // Compared as text, so "0500" doesn't equal 500.
        Value(139, "equals DollarLimit in tables/KeyValue.csv", value =>
            check.Rows<GDEKeyValueData>().Any(row => row.gkey == "DollarLimit" && row.gvalue == value.ToString(CultureInfo.InvariantCulture)));
    }

    private static void Settings(TableChecker check)
    {
        check.Unique<GDEKeyValueData, int>("ids are unique", row => row.id);
        check.Unique<GDEKeyValueData, string>("keys are unique", row => row.gkey);
        // Two rules are needed, since the one on the value passes when the key has no row at all.
        void Setting(string key, string rule, Func<string, bool> holds)
        {
            check.Whole<GDEKeyValueData>($"{key} has a row", rows => rows.Any(row => row.gkey == key));
            check.Each<GDEKeyValueData>($"{key} {rule}", row => row.gkey != key || holds(row.gvalue));
        }

        Setting("ADNRate", "is a whole number above 0", text => int.TryParse(text, out var rate) && rate > 0);
        Setting("DollarLimit", "is a whole number above 0", text => int.TryParse(text, out var limit) && limit > 0);
        // Case matters: "true" is refused.
        Setting("LevelGiftOpen", "is True or False", text => text is "True" or "False");
        Setting("LevelGiftOpenLevel", "is a whole number", text => int.TryParse(text, out _));
    }

    private static void Lists(TableChecker check)
    {
        check.Ids<GDEArrayData>(row => row.id, 0, 19);
        check.Each<GDEArrayData>("lists 2, 15 and 16 are not empty", row => row.id is not (2 or 15 or 16) || row.value.Count > 0);
        check.Each<GDEArrayData>("lists 6 to 8 and 10 to 12 have four entries", row => row.id is not (6 or 7 or 8 or 10 or 11 or 12) || row.value.Count == 4);
        check.Each<GDEArrayData>("lists 13 and 14 have two entries", row => row.id is not (13 or 14) || row.value.Count == 2);

        // Spin type 2 is the ad wheel, as in EventRules. List 17 holds row ids, not places on the
        // wheel, and may be empty.
        var adWheel = check.Rows<GDETurntableData>().Where(row => row.spin_type == 2).Select(row => row.id).ToHashSet();
        check.Each<GDEArrayData>("list 17 names rows of the ad wheel in tables/Turntable.csv", row => row.id != 17 || row.value.All(adWheel.Contains));
    }
}
