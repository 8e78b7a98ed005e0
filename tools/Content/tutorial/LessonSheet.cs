/*
 * Reads the lessons twice over the same text: TutorialConfigData.ReadSheet makes the records, then
 * Place walks the JSON tokens to find the lines that the records don't keep. The two are joined by
 * position, the nth object of the outer array with the nth record. LessonRules and LessonPlays use
 * the lines for their messages.
 */
using System.Text;
using System.Text.Json;

namespace Content;

/// <summary>Reads the sheet as the game does, and finds the line of each lesson and of each of its entries.</summary>
public static class LessonSheet
{
    public const string File = "tutorial/Tutorial.json";

    private static readonly HashSet<string> keys = [.. typeof(TutorialConfigData).GetProperties().Select(property => property.Name)];

    /// <summary>The lessons that are enabled; none when the file can't be read.</summary>
    public static List<Lesson> Read(string source, Problems problems)
    {
        try
        {
            var text = System.IO.File.ReadAllText(Path.Combine(source, File));
            // Place must see all records, as it pairs them by position; disabled lessons are
            // dropped only afterwards.
            return [.. Place(TutorialConfigData.ReadSheet(text), Encoding.UTF8.GetBytes(text), problems).Where(lesson => lesson.Data.Enable)];
        }
        catch (JsonException exception)
        {
            // JsonException counts lines from 0, Problems from 1. Without a line number the sum is
            // null and 0 stands for the whole file.
            problems.Add(File, (int)(exception.LineNumber + 1 ?? 0), exception.Message);
        }
        catch (IOException)
        {
            problems.Add(File, 0, "the file is missing");
        }
        return [];
    }

    private static List<Lesson> Place(TutorialConfigData[] records, byte[] json, Problems problems)
    {
        List<Lesson> lessons = [];
        var reader = new Utf8JsonReader(json);
        var (key, line, counted) = ("", 1, 0);
        while (reader.Read())
        {
            // Adds the line breaks between the start of the last token and that of this one, so
            // line is where the current token starts.
            line += json.AsSpan(counted..(int)reader.TokenStartIndex).Count((byte)'\n');
            counted = (int)reader.TokenStartIndex;
            switch (reader.TokenType, reader.CurrentDepth)
            {
                // The outer array has depth 0, its objects 1, their keys 2 and the strings in a
                // key's array 3. The line is provisional until the id is met.
                case (JsonTokenType.StartObject, 1):
                    lessons.Add(new Lesson(records[lessons.Count], line + 1));
                    break;
                case (JsonTokenType.PropertyName, 2):
                    // The key is assigned inside the test and stays set for the strings that
                    // follow, which are sorted by it.
                    if (!keys.Contains(key = reader.GetString()!))
                        problems.Add(File, line, $"no key is called \"{key}\"; there are {string.Join(", ", keys)}");
                    // The copy shares the two lists, so entries that stand before the id are kept.
                    if (key == nameof(TutorialConfigData.ID))
                        lessons[^1] = lessons[^1] with { Line = line };
                    break;
                case (JsonTokenType.String, 3) when key is nameof(TutorialConfigData.Conditions) or nameof(TutorialConfigData.Actions):
                    var entries = key == nameof(TutorialConfigData.Actions) ? lessons[^1].Actions : lessons[^1].Conditions;
                    entries.Add((reader.GetString()!, line));
                    break;
            }
        }
        return lessons;
    }

    /// <param name="Line">That of its id.</param>
    public sealed record Lesson(TutorialConfigData Data, int Line)
    {
        public List<(string Text, int Line)> Conditions { get; } = [];
        public List<(string Text, int Line)> Actions { get; } = [];
    }
}
