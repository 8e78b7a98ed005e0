namespace Content;

/// <summary>The sheet of lessons. Here it is read; <see cref="LessonPlays"/> plays it, once everything is packed.</summary>
public sealed class TutorialContent : IContentKind
{
    public void Check(ContentFolders folders, Problems problems)
    {
        var lessons = LessonSheet.Read(folders.Source, problems);
        var tableProblems = new Problems();
        var tables = TableSet.Read(folders.Source, tableProblems);
        // Tables that can't be read are reported by their own kind.
        if (tableProblems.Lines.Count == 0)
            new LessonRules(folders, tables, problems).Check(lessons);
    }

    public void Pack(ContentFolders folders)
    {
        var text = File.ReadAllText(Path.Combine(folders.Source, LessonSheet.File));
        folders.Write(VZ_GameAssetManager.SheetFolder + TutorialManager.JsonName, text);
        folders.Write(VZ_GameAssetManager.SheetFolder + TutorialManager.JsonNameIOS, text);
    }
}
