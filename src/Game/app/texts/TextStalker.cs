/// <summary>Shows what another text shows, a frame later at most.</summary>
public sealed class TextStalker : Component
{
    private bool textDirty;

    public required Text stalkingTarget { get; init; }
    public required Text selfText { get; init; }

    /// <summary>
    /// Called for changes of other texts too, hence the test; |= keeps a mark that an earlier call
    /// has set.
    /// </summary>
    public void OnTextChanged(Text obj) => textDirty |= obj == stalkingTarget && obj.Value != selfText.Value;

    protected override void HandleEnabled() => Text.AnyChanged += OnTextChanged;

    protected override void HandleDisabled() => Text.AnyChanged -= OnTextChanged;

    protected override void HandleFrame()
    {
        if (!textDirty)
            return;
        textDirty = false;
        // Reads the target only now, so several changes between two frames cost one write.
        selfText.Value = stalkingTarget.Value;
    }
}
