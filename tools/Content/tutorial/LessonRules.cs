/*
 * Checks enabled lessons against the table Tutorial, the opening levels and the boards, without
 * playing them. For each lesson the conditions are read first, because they yield the level on
 * whose board the cells of its actions must lie. Conditions and actions both pass through Make,
 * which reports an entry that can't be read and lets the rest go on. Each broken rule is added to
 * the shared Problems at the line that LessonSheet found.
 */
using Quarvel.LevelData;
using static Content.LessonSheet;

namespace Content;

/// <summary>What can be told of a lesson by reading it.</summary>
public sealed class LessonRules(ContentFolders folders, TableSet tables, Problems problems)
{
    private readonly List<GDETutorialData> texts = [.. tables.Rows<GDETutorialData>()];

    public void Check(List<Lesson> lessons)
    {
        // An id is also a chapter of the table. With no rows the highest chapter is 0, so only the
        // id 0 passes.
        var (ids, highest) = (new HashSet<int>(), texts.Select(row => row.chapter).DefaultIfEmpty().Max());
        foreach (var lesson in lessons)
        {
            var id = lesson.Data.ID;
            if (!ids.Add(id))
                Refuse(lesson.Line, $"another lesson has the id {id}");
            if (id < 0 || id > highest)
                Refuse(lesson.Line, $"the id {id} lies outside the chapters of the table Tutorial, which end at {highest}");
            CheckActions(lesson, CheckConditions(lesson));
        }
    }

    /// <summary>What an action shows or takes away, by the words for a message.</summary>
    private static (string Thing, bool Shows)? EffectOf(TutorialSingleAction action) => action switch
    {
        TutorialDialogAction or HideDialogAction => ("box", action is TutorialDialogAction),
        ShowClickNodeAction or ShowClickItemAction => ("paw", true),
        HideClickNodeAction or HideClickItemAction => ("paw", false),
        ShowVisibleMaskAction or HighlightObjectAction => ("dim mask", true),
        HideVisibleMaskAction or HidelightObjectAction => ("dim mask", false),
        ShowInvisibleMaskAction or HideInvisibleMaskAction => ("invisible mask", action is ShowInvisibleMaskAction),
        ShowNodeHighlightAction or HideNodeHighlightAction => ("outline", action is ShowNodeHighlightAction),
        LockNodeAction or UnlockNodeAction => ("lock", action is LockNodeAction { nodeList.Count: > 0 }),
        _ => null,
    };

    /// <summary>
    /// Only actions that point at cells give any; those that hide or unlock give an empty list, so
    /// they need no level.
    /// </summary>
    private static List<int> CellsOf(TutorialSingleAction action) => action switch
    {
        ShowClickNodeAction paw => [paw.index],
        ShowNodeHighlightAction outline => outline.nodeList,
        LockNodeAction limit => limit.nodeList,
        _ => [],
    };

    private static bool IsTarget(int type) => TutorialAction.IsBoost(type) || TutorialAction.IsPower(type);

    /// <returns>The level on whose board it is played, if any.</returns>
    private int? CheckConditions(Lesson lesson)
    {
        // Conditions are read in order, and the last valid ConditionEnterPuzzleScene decides. One
        // that is refused leaves the level as it was.
        int? level = null;
        foreach (var entry in lesson.Conditions)
            switch (Make(entry, TutorialCondition.Make, "condition"))
            {
                case ConditionEnterPuzzleScene enter when enter.level < 1 || enter.level > LevelContent.MainLevels(folders).Count():
                    Refuse(entry.Line, $"there is no level {enter.level}");
                    break;
                case ConditionEnterPuzzleScene enter:
                    level = enter.level;
                    break;
                case ConditionOpenLevel open when !IsTarget(open.level):
                    Refuse(entry.Line, $"{open.level} is no boost and no power");
                    break;
                // The level is compared as it stands at this entry, so a scene condition further
                // down doesn't count. A boost matches no case and passes.
                case ConditionOpenLevel open when TutorialAction.IsPower(open.level):
                    var opensAt = tables.Rows<GDEOpenLevelData>().FirstOrDefault(row => row.id == open.level)?.openLevel;
                    if (level != opensAt)
                        Refuse(entry.Line, $"this power opens in level {opensAt}, so ConditionEnterPuzzleScene({opensAt}) must stand before it");
                    break;
            }
        return level;
    }

    private void CheckActions(Lesson lesson, int? level)
    {
        // Problems of the level file go into a list that is dropped, so they aren't reported as
        // faults of the lesson. If the file is incomplete, its cells go unchecked.
        var file = level == null ? null : LevelContent.ReadFile(LevelContent.FileOf(folders, $"{level}"), new Problems());
        Dictionary<string, int> shownAt = [];
        foreach (var entry in lesson.Actions)
        {
            if (Make(entry, TutorialAction.Make, "action") is not { } action)
                continue;
            if (action is TutorialDialogAction { step: var step } && !texts.Exists(row => row.chapter == lesson.Data.ID && row.step == step))
                Refuse(entry.Line, $"the table Tutorial has no text for step {step} of chapter {lesson.Data.ID}");
            // Other kinds of action leave both casts null, so the pattern fails and nothing is
            // checked.
            if (((action as HighlightObjectAction)?.index ?? (action as ShowClickItemAction)?.index) is { } target && !IsTarget(target))
                Refuse(entry.Line, $"{target} is no boost and no power");
            foreach (var cell in CellsOf(action))
                if (file == null)
                    Refuse(entry.Line, $"cell {cell} needs a level: the lesson has no ConditionEnterPuzzleScene");
                else if (file.IsComplete && !IsOnBoard(file.Data.Boards[0], cell))
                    Refuse(entry.Line, $"cell {cell} is not on the board of level {level}");

            // Null, for an action without effect, doesn't match. The else belongs to the inner if.
            // A LockNodeAction with an empty list counts as taking the lock away.
            if (EffectOf(action) is var (thing, shows))
                if (shows)
                    shownAt[thing] = entry.Line;
                else
                    shownAt.Remove(thing);
        }
        foreach (var (thing, line) in shownAt)
            Refuse(line, $"no later action takes this {thing} away");
    }

    /// <summary>
    /// The cell number is a position in PuzzleBlocks. ElementAtOrDefault keeps a negative or too
    /// large number from throwing.
    /// </summary>
    private static bool IsOnBoard(QZ_GameLevelData board, int cell) =>
        board.PuzzleBlocks.ElementAtOrDefault(cell) is { InvalidBlock: false, Generating: false };

    /// <summary>
    /// Null means that the problem has been reported already, so callers just pass over the entry.
    /// Both an unknown name and a FormatException from parsing end that way.
    /// </summary>
    private T? Make<T>((string Text, int Line) entry, Func<TutorialConfigString, T?> make, string kind) where T : class
    {
        try
        {
            if (make(TutorialConfigString.Parse(entry.Text)) is { } made)
                return made;
            Refuse(entry.Line, $"there is no {kind} \"{entry.Text}\"");
        }
        catch (FormatException exception)
        {
            Refuse(entry.Line, exception.Message);
        }
        return null;
    }

    private void Refuse(int line, string rule) => problems.Add(LessonSheet.File, line, rule);
}
