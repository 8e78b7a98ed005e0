/*
 * Swaps an entry's weight for a scheduled one once enough moves are used. MovesUsed leads to the
 * row, and FindSchedule gives the schedule for the board's colour count. Where no row applies, the
 * entry's own weight holds.
 */
using Quarvel.LevelData;

/// <summary>Replaces the colour weights of a level by a schedule over its moves.</summary>
public sealed class QZ_DynamicDropConfiguration : RuntimeSingleton<QZ_DynamicDropConfiguration>
{
    public List<DropRate> ReplaceDropRates = [];

    /// <summary>The weight of an entry at the present move. Without a schedule for the board the level's own holds.</summary>
    public float GetCalculatedWeight(IReadOnlyList<DropProp> propList, int index)
    {
        var weight = propList[index].ForceWeight;
        // An entry without weight stays at that, so a schedule cannot bring in what the level
        // leaves out.
        if (weight < float.Epsilon || QZ_GameMain.Instance is not { DynamicDropRate: true } scene)
            return weight;
        var late = MovesUsed() - scene.DynamicRateAfterStep;
        if (late <= 0)
            return weight;

        if (FindSchedule(QZ_NerraGameMain.QZ_NerraScene.CurrentBoard.DefaultColorCount) is not { StepProps.Count: > 0 } schedule)
            return weight;
        // Rows start over after the last: with 3 rows, late 1 and late 4 both take row 0.
        var weights = schedule.StepProps[(late - 1) % schedule.StepProps.Count].Prop;
        // Entries without weight take no place: with weights 5, 0, 3 the third entry reads place
        // 1.
        var place = propList.Take(index).Count(static entry => entry.ForceWeight >= float.Epsilon);
        return place < weights.Count ? weights[place] : weight;
    }

    private DropRate? FindSchedule(int colours) => ReplaceDropRates.Find(rate => rate.ColorNum == colours);

    private static int MovesUsed()
    {
        var level = QZ_NerraGameMain.Instance.Level;
        if (level.LevelRawData is not { } entry)
            return 0;
        var moves = entry.MoveStep > 0 ? entry.MoveStep : level.Data?.MoveStep ?? 0;
        return moves + entry.StepOffset - level.LeftStep;
    }

    public sealed class DropRate
    {
        public int ColorNum;
        public List<StepRate> StepProps = [];
    }

    public sealed class StepRate
    {
        public List<float> Prop = [];
    }
}
