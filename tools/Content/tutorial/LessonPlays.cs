using System.Text.Json;
using Engine;

namespace Content;

/// <summary>Proves the lessons: a <see cref="Pupil"/> plays each in the packed game, without boosts and with all.</summary>
public static class LessonPlays
{
    /// <summary>Prints which lessons can't be followed, and returns whether all can.</summary>
    /// <param name="onlyChanged">Passes over a lesson that was played since it or its level last changed.</param>
    public static bool Play(ContentFolders folders, int seeds, bool onlyChanged)
    {
        var problems = new Problems();
        var (assets, tables) = (new ContentSource(folders.Packed), TableSet.Read(folders.Source, problems));
        var notes = Directory.CreateDirectory(Path.Combine(folders.Packed + ".cache", "lessons"));
        foreach (var lesson in LessonSheet.Read(folders.Source, problems))
        {
            var level = LevelOf(lesson.Data, tables);
            var note = Path.Combine(notes.FullName, $"{lesson.Data.ID}");
            var played = JsonSerializer.Serialize(lesson.Data) + File.ReadAllText(LevelContent.FileOf(folders, $"{level}"));
            if (onlyChanged && File.Exists(note) && File.ReadAllText(note) == played)
                continue;
            if (FindFault(assets, lesson.Data.ID, level, seeds) is { } fault)
                problems.Add(LessonSheet.File, lesson.Line, fault);
            else
                File.WriteAllText(note, played);
        }

        foreach (var line in problems.Lines)
            Console.Error.WriteLine(line);
        Console.WriteLine(problems.Lines.Count == 0 ? "lessons: all can be followed" : $"lessons: {problems.Lines.Count} problems");
        return problems.Lines.Count == 0;
    }

    /// <summary>The first level in which its conditions can hold.</summary>
    public static int LevelOf(TutorialConfigData lesson, TableSet tables) => lesson.Conditions
        .Select(entry => TutorialCondition.Make(TutorialConfigString.Parse(entry)) switch
        {
            ConditionEnterPuzzleScene enter => enter.level,
            ConditionOpenLevel open => tables.Rows<GDEOpenLevelData>().First(row => row.id == open.level).openLevel,
            _ => 1,
        })
        .DefaultIfEmpty(1).Max();

    /// <summary>What goes wrong first, or none.</summary>
    public static string? FindFault(AssetSource assets, int lesson, int level, int seeds)
    {
        for (var seed = 1; seed <= seeds; seed++)
            foreach (var withBoosts in (bool[])[false, true])
                if (Pupil.Try(assets, lesson, level, seed, withBoosts) is { } fault)
                    return $"lesson {lesson} in level {level}, seed {seed}{(withBoosts ? ", with boosts" : "")}: {fault}";
        return null;
    }
}
