namespace Engine;

/// <summary>A line, or several, that the player types. A tap gives it the keyboard; a tap elsewhere, or Enter, ends that.</summary>
public sealed class TextField : Control, IPointerClick
{
    private const string Caret = "|";

    private string value = "";
    private int caret;

    /// <summary>Shows what has been typed, letter for letter: it reads no tags.</summary>
    public required Text Text
    {
        get;
        init => (field, value.ReadsTags) = (value, false);
    }

    /// <summary>Shown while the field is empty.</summary>
    public SceneObject? Hint { get; init; }

    /// <summary>Most characters it takes; 0 is no limit.</summary>
    public int Limit { get; set; }

    /// <summary>Characters it takes; without it all that can be seen.</summary>
    public Func<char, bool>? Accepts { get; set; }

    /// <summary>Enter begins a new line.</summary>
    public bool SeveralLines { get; set; }

    /// <summary>Setting it from code tells nobody.</summary>
    public string Value
    {
        get => value;
        set
        {
            this.value = value ?? "";
            caret = this.value.Length;
            Show();
        }
    }

    /// <summary>Called when the player has changed it.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>Called when the player has left the field.</summary>
    public Action<string>? Done { get; set; }

    public bool IsFocused => Host.Current.Input.Focus == this;

    /// <summary>Gives it the keyboard.</summary>
    public void Enter()
    {
        if (IsFocused || !CanUse)
            return;
        Host.Current.Input.Focus?.Leave();
        Host.Current.Input.Focus = this;
        caret = value.Length;
        Show();
    }

    public void Leave()
    {
        if (!IsFocused)
            return;
        Host.Current.Input.Focus = null;
        Show();
        Host.Current.Guard(this, static field => field.Done?.Invoke(field.value));
    }

    protected internal override void HandleCreated() => Show();

    protected internal override void HandleDisabled() => Leave();

    void IPointerClick.HandlePointerClick(PointerEvent e) => Enter();

    internal void Insert(string typed)
    {
        var taken = string.Concat(typed.Where(c => c == '\n' ? SeveralLines : !char.IsControl(c) && (Accepts?.Invoke(c) ?? true)));
        if (Limit > 0 && taken.Length > Limit - value.Length)
            taken = taken[..Math.Max(0, Limit - value.Length)];
        if (taken != "")
            Change(value.Insert(caret, taken), caret + taken.Length);
    }

    internal void Edit(EditKey key)
    {
        switch (key)
        {
            case EditKey.Backspace when caret > 0:
                Change(value.Remove(caret - 1, 1), caret - 1);
                break;
            case EditKey.Delete when caret < value.Length:
                Change(value.Remove(caret, 1), caret);
                break;
            case EditKey.Enter when SeveralLines:
                Insert("\n");
                break;
            case EditKey.Enter:
                Leave();
                break;
            default:
                caret = key switch
                {
                    EditKey.Left => Math.Max(0, caret - 1),
                    EditKey.Right => Math.Min(value.Length, caret + 1),
                    EditKey.Home => 0,
                    EditKey.End => value.Length,
                    _ => caret,
                };
                Show();
                break;
        }
    }

    private void Change(string text, int at)
    {
        (value, caret) = (text, at);
        Show();
        Host.Current.Guard(this, static field => field.Changed?.Invoke(field.value));
    }

    private void Show()
    {
        Text.Value = IsFocused ? value.Insert(caret, Caret) : value;
        Text.InSight = IsFocused ? caret : 0;
        if (Hint != null)
            Hint.Active = value == "" && !IsFocused;
    }
}
