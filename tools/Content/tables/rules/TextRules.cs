/*
 * Holds the text tables to their rules by handing a TableChecker one named condition after
 * another. Translations come first: their ids, both languages, their placeholders and their
 * characters. Notices and tutorial steps follow, and both pass the text ids they use to KnownText.
 */
using System.Text.RegularExpressions;

namespace Content;

/// <summary>Texts in both languages, and the tables that name them.</summary>
internal static partial class TextRules
{
    public static void Check(TableChecker check)
    {
        check.Unique<GDETranslateData, string>("text ids are unique", row => row.TextId);
        check.Each<GDETranslateData>("both languages are filled", row => row is { TextId: not "", Translation_En: not "", Translation_ID: not "" });
        check.Each<GDETranslateData>("both languages have the same placeholders",
            row => Placeholders(row.Translation_En).SetEquals(Placeholders(row.Translation_ID)));

        check.Each<GDETranslateData>("the font has every character", row => (row.Translation_En + row.Translation_ID).All(GlyphSheet.Characters.Contains));

        var known = check.Rows<GDETranslateData>().Select(row => row.TextId).ToHashSet();
        // LanguageEnum.end and whatever lies above it need no row. The list is worked out once,
        // before the check, because its message names the missing ids; the condition then ignores
        // its argument.
        var missing = Enum.GetValues<LanguageEnum>().Where(id => id < LanguageEnum.end && !known.Contains(id.ToString())).ToList();
        check.Whole<GDETranslateData>($"every text id of the game has a row; missing: {string.Join(", ", missing)}", _ => missing.Count == 0);

        check.Ids<GDENoticeData>(row => row.id, 0, 12);
        check.Each<GDENoticeData>("the text of notice n is Notice_n", row => row.desc == $"Notice_{row.id}");
        check.KnownText<GDENoticeData>(row => row.desc);
        // Only the English text is looked at here, since the rule above already holds the other
        // language to the same placeholders.
        check.Each<GDETranslateData>("the text of notice 8 holds {0} and {1}, that of notice 9 {0}", row => row.TextId switch
        {
            "Notice_8" => Placeholders(row.Translation_En).SetEquals(["{0}", "{1}"]),
            "Notice_9" => Placeholders(row.Translation_En).SetEquals(["{0}"]),
            _ => true,
        });

        check.Unique<GDETutorialData, int>("ids are unique", row => row.id);
        check.Unique<GDETutorialData, (int, int)>("chapter and step are unique together", row => (row.chapter, row.step));
        check.KnownText<GDETutorialData>(row => row.text);
    }

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    /// <summary>
    /// One digit between braces: {0} is found, {10} is not. As the matches go into a set, order and
    /// repeats don't count.
    /// </summary>
    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Placeholder();
}
