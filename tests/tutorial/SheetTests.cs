/*
 * Checks how an entry of the lesson sheet is split into name and parameters, and that a broken
 * sheet is reported with the right line and rule. The fault test copies the shipped content into a
 * temporary folder, spoils one place in the sheet and runs the content check over the copy. xUnit
 * makes a new instance for each case, so no two cases share a folder, and Dispose removes it.
 */
using Content;

namespace Tests.Tutorial;

public sealed class SheetTests : IDisposable
{
    private static readonly string shipped = Path.Combine(Repository.Root, "content");

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lessons");

    /// <summary>
    /// Commas split only outside inner brackets, and outer spaces are dropped. A doubled comma
    /// stays with the next parameter, so 1,,2 gives "1" and ",2". Text after the closing bracket
    /// voids the whole entry.
    /// </summary>
    [Theory]
    [InlineData("A()", "A", "")]
    [InlineData("A( 1 ,2)", "A", "1|2")]
    [InlineData("A(f(1,2), 3)", "A", "f(1,2)|3")]
    [InlineData("A(1,,2)", "A", "1|,2")]
    [InlineData("A(1)x", "", "")]
    public void An_entry_is_a_name_and_its_parameters(string entry, string name, string parameters)
    {
        var parsed = TutorialConfigString.Parse(entry);
        Assert.Equal((name, parameters), (parsed.className, string.Join('|', parsed.param)));
    }

    [Theory]
    [InlineData("WaitPopAction()", "WaitPop()", 7, "there is no action \"WaitPop()\"")]
    [InlineData("ConditionEnterPuzzleScene(2)", "ConditionEnter(2)", 17, "there is no condition")]
    [InlineData("ShowClickNodeAction(27)", "ShowClickNodeAction(2y)", 7, "\"2y\" is no number")]
    [InlineData("ShowClickNodeAction(27)", "ShowClickNodeAction(24)", 7, "cell 24 is not on the board of level 1")]
    [InlineData("TutorialDialogAction(2, 330)", "TutorialDialogAction(3, 330)", 11, "no text for step 3 of chapter 1")]
    [InlineData("\"UnlockNodeAction()\",", "", 6, "no later action takes this lock away")]
    [InlineData("\"HideInvisibleMask()\"", "\"HideVisibleMask()\"", 10, "no later action takes this invisible mask away")]
    [InlineData("\"ID\": 2,", "\"ID\": 1,", 16, "another lesson has the id 1")]
    [InlineData("\"ID\": 2,", "\"ID\": 44,", 16, "lies outside the chapters")]
    [InlineData("\"Enable\"", "\"Enabled\"", 3, "no key is called \"Enabled\"")]
    [InlineData("ConditionOpenLevel(3)", "ConditionOpenLevel(4)", 40, "this power opens in level 12")]
    [InlineData("\"WaitPopAction()\",", "\"WaitPopAction()\"", 8, "is invalid")]
    public void A_fault_in_the_sheet_is_named_with_its_line(string sound, string broken, int line, string rule)
    {
        // The check holds lessons against boards, texts and power levels, so these must lie beside
        // the sheet.
        foreach (var kind in (string[])["tables", "texts", "levels"])
            Copy(kind);
        var sheet = File.ReadAllText(Path.Combine(shipped, LessonSheet.File));
        // Only the first occurrence is replaced. If the text is gone from the sheet, the index is
        // -1 and the slice below throws, so an outdated case can't pass.
        var at = sheet.IndexOf(sound, StringComparison.Ordinal);
        folder.CreateSubdirectory("tutorial");
        File.WriteAllText(Path.Combine(folder.FullName, LessonSheet.File), sheet[..at] + broken + sheet[(at + sound.Length)..]);

        var problems = new Problems();
        new TutorialContent().Check(new ContentFolders(folder.FullName, ""), problems);
        Assert.Contains(problems.Lines, found => found.StartsWith($"{LessonSheet.File}:{line}: ", StringComparison.Ordinal) && found.Contains(rule));
    }

    public void Dispose() => folder.Delete(recursive: true);

    private void Copy(string kind)
    {
        var copy = folder.CreateSubdirectory(kind);
        foreach (var file in Directory.GetFiles(Path.Combine(shipped, kind)))
            File.Copy(file, Path.Combine(copy.FullName, Path.GetFileName(file)));
    }
}
