namespace Engine;

/// <summary>
/// From one state to another, when its condition holds; without a state to start from it holds for all. Without a
/// condition it happens at the end of the state's clip.
/// </summary>
public sealed record Transition(string? From, string To)
{
    /// <summary>A trigger, or a bool that must be true.</summary>
    public string? When { get; init; }

    /// <summary>A bool that must be false.</summary>
    public string? Unless { get; init; }

    /// <summary>A whole number and the value it must have.</summary>
    public (string Name, int Value)? Number { get; init; }
}

/// <summary>
/// Chooses clips by states, triggers, bools and numbers. Each state is named after its clip; the first one is the
/// entry. Hidden and shown again it starts anew, as in the template.
/// </summary>
public sealed class Animator : Component, IAnimated
{
    private readonly ClipStage stage;
    private readonly HashSet<string> triggers = [];
    private readonly Dictionary<string, int> values = [];
    private string? asked;
    private bool inState;

    public Animator() => stage = new ClipStage(this);

    public ClipList States { get; } = [];
    public List<Transition> Transitions { get; } = [];

    /// <summary>What the clips' events call, by name.</summary>
    public Dictionary<string, Action> Events => stage.Events;

    /// <summary>Names of the parameters that are bools; all others that are set by a trigger are triggers.</summary>
    public HashSet<string> Bools { get; } = [];

    public float Speed { get; set; } = 1;

    public string State => stage.Clip?.Name ?? "";

    /// <summary>On a bool it sets it true.</summary>
    public void SetTrigger(string name)
    {
        if (Bools.Contains(name))
            SetBool(name, true);
        else
            triggers.Add(name);
    }

    public void ResetTrigger(string name) => triggers.Remove(name);

    public void SetBool(string name, bool value)
    {
        Bools.Add(name);
        values[name] = value ? 1 : 0;
    }

    public bool GetBool(string name) => values.GetValueOrDefault(name) != 0;

    public void SetInt(string name, int value) => values[name] = value;

    /// <summary>Goes to a state whatever the transitions say; while hidden, when it is shown.</summary>
    public void Play(string state)
    {
        if (IsActiveAndEnabled)
            Enter(state);
        else
            asked = state;
    }

    /// <summary>Moves on by hand.</summary>
    public void Advance(float seconds)
    {
        Follow(atEnd: false);
        if (stage.Advance(seconds))
            Follow(atEnd: true);
    }

    public float Length(string state) => States.Length(state);

    protected internal override void HandleEnabled()
    {
        if (asked != null)
            Enter(asked);
        else if (!inState && States.First is { } entry)
            Enter(entry.Name);
        asked = null;
    }

    protected internal override void HandleDisabled()
    {
        // Only switched off, it keeps its pose.
        if (Object.ActiveInTree)
            return;
        stage.Clear();
        inState = false;
        triggers.Clear();
        values.Clear();
        Speed = 1;
    }

    void IAnimated.Animate(float delta) => Advance(delta * Speed);

    private void Enter(string state)
    {
        inState = true;
        if (States.Get(state, this) is { } clip)
            stage.Play(clip, clip.Loop);
    }

    private void Follow(bool atEnd)
    {
        foreach (var transition in Transitions)
        {
            if (transition.From != null && transition.From != State || transition.From == null && transition.To == State && !atEnd && transition.When == null)
                continue;
            if (!Holds(transition, atEnd))
                continue;
            if (transition.When != null)
                triggers.Remove(transition.When);
            Enter(transition.To);
            return;
        }
    }

    private bool Holds(Transition transition, bool atEnd)
    {
        if (transition is { When: null, Unless: null, Number: null })
            return atEnd;
        return (transition.When == null || triggers.Contains(transition.When) || GetBool(transition.When) && transition.To != State)
            && (transition.Unless == null || !GetBool(transition.Unless))
            && (transition.Number is not { } number || values.GetValueOrDefault(number.Name) == number.Value && transition.To != State);
    }
}
