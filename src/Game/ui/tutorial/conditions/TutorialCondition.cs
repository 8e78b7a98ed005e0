/// <summary>A condition of the sheet. One that can't be read never holds.</summary>
public sealed class TutorialCondition
{
    private ICondition? _Condition;

    public static TutorialCondition Create(string entry)
    {
        var (condition, parsed) = (new TutorialCondition(), TutorialConfigString.Parse(entry));
        try
        {
            condition._Condition = Make(parsed);
            if (condition._Condition == null)
                Host.Current.Log.Error($" 教程json 配置 condition 错误 = {parsed.className} ");
        }
        catch (FormatException exception)
        {
            Host.Current.Log.Error($"[Tutorial] {exception.Message}");
        }
        return condition;
    }

    /// <summary>None for an unknown name.</summary>
    /// <exception cref="FormatException">A parameter is no number.</exception>
    public static ICondition? Make(TutorialConfigString entry) => entry.className switch
    {
        nameof(ConditionEnterPuzzleScene) => new ConditionEnterPuzzleScene(entry.Integer()),
        nameof(ConditionOpenLevel) => new ConditionOpenLevel(entry.Integer()),
        _ => null,
    };

    public bool CheckCondition(GameTutorialEvent e) => _Condition?.CheckCondition(e) ?? false;
}
