/// <summary>One lesson, and how far it has come.</summary>
public sealed class TutorialItem
{
    private List<TutorialCondition> _conditions = [];
    private List<TutorialAction> _actions = [];
    private int _actionIndex;

    public TutorialConfigData Data { get; private set; } = null!;

    public void Init(TutorialConfigData data)
    {
        Data = data;
        _conditions = data.Conditions.ConvertAll(TutorialCondition.Create);
        _actions = [.. data.Actions.Select((entry, index) => TutorialAction.Create(entry, data.ID, index))];
    }

    public void Reset() => _actionIndex = 0;

    /// <summary>Starts the current action.</summary>
    public void Start()
    {
        if (_actionIndex < _actions.Count)
            _actions[_actionIndex].Start();
    }

    /// <summary>The last action of a sub-tutorial takes away what its first one has shown.</summary>
    public void Exit()
    {
        if (!Data.IsMainTutorial && _actions.Count > 1)
            _actions[^1].Start();
    }

    /// <summary>Goes on until an action waits for something else. True when the lesson is finished.</summary>
    public bool OnGameEvent(GameTutorialEvent e)
    {
        if (!Data.IsMainTutorial)
            return !CheckCondition(e);
        while (_actionIndex < _actions.Count && _actions[_actionIndex].OnGameEvent(e))
        {
            _actionIndex++;
            Start();
        }
        return _actionIndex >= _actions.Count;
    }

    /// <summary>Stops at the first condition that fails, because asking a later one may hand out a gift.</summary>
    public bool CheckCondition(GameTutorialEvent e)
    {
        foreach (var condition in _conditions)
            if (!condition.CheckCondition(e))
                return false;
        return true;
    }
}
