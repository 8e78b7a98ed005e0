using Quarvel.LevelData;
using Quarvel.UI;
using Quarvel.UI.Common;

/// <summary>The goals that a level still lacks, with a word on how close it was. Both panels of a loss have it.</summary>
public sealed class GoalsLeft : Component
{
    private const float Width = 840, Margin = 24, GoalWidth = 190, GoalScale = 0.72f;

    /// <summary>It was close when no more than this part of all that was asked for is left.</summary>
    private const float ClosePart = 0.25f;

    public required QZ_LevelTargets Goals { get; init; }
    public required Text Verdict { get; init; }
    public required Text Count { get; init; }

    public void Show()
    {
        if (!QZ_NerraGameMain.IsGamePlaying)
            return;
        var left = QZ_NerraGameMain.QZ_NerraScene.GetTargets().FindAll(static goal => goal is { Count: > 0, Type: not QZ_GameTargetType.DropOut });
        Goals.InitTargets(left, withCheck: false, addToMgr: false);
        Arrange(left.Count);

        var missing = left.Sum(static goal => goal.Count);
        var isClose = missing <= Math.Max(1, QZ_NerraHUD.Instance.TargetTotal * ClosePart);
        Verdict.Value = (isClose ? new TextId("UI_Title_SoClose") : new TextId("UI_Title_NotYet")).Translate();
        Count.Value = (isClose ? new TextId("UI_Content_OnlyLeft") : new TextId("UI_Content_StillLeft")).Translate(missing);
    }

    public static GoalsLeft Template()
    {
        var row = new SceneObject("Goals") { Scale = new(GoalScale), Components = { new RowLayout() } };
        SceneObject verdict = Kit.Words("", 54, 0), count = Kit.Words("", 38, 0);
        verdict.Text.Wrap = count.Text.Wrap = false;
        return Kit.Board("inset", Width, 170).Named("GoalsLeft").Holding(row, verdict.At(0, 28), count.At(0, -34))
            .Add(new GoalsLeft { Goals = row.Add(new QZ_LevelTargets { targetNode = row }), Verdict = verdict.Text, Count = count.Text });
    }

    /// <summary>The goals stand at the left, and the words take the rest.</summary>
    private void Arrange(int goals)
    {
        var (row, taken) = (Goals.targetNode, goals * GoalWidth * GoalScale);
        row.Get<RowLayout>()!.Spacing = 0;
        row.Sized(goals * GoalWidth, GoalWidth).At(Margin + (taken - Width) / 2, 2);
        foreach (var words in (SceneObject[])[Verdict.Object, Count.Object])
            words.Sized(Width - taken - 3 * Margin, words.Size.Y).At((taken + Margin) / 2, words.Position.Y);
    }
}
