/// <summary>Follows the pointer from press to release, wherever it is.</summary>
public sealed class VZ_PlayerController : VZ_BehaviourEx
{
    private readonly InputEvent mInput = new();

    protected override void HandleFrame()
    {
        var input = Host.Current.Input;
        var at = new Vector3(input.Position, 0);
        if (input.WentDown)
        {
            // A press takes the focus from whichever component held it.
            InputEvent.FocusMono = this;
            mInput.DragBegin = mInput.DragLast = at;
        }
        // Once another component has taken the focus, this one stops following and must not clear
        // it on release.
        if (InputEvent.FocusMono != this)
            return;
        if (input.IsDown)
            mInput.DragLast = at;
        // Checked last, so a press and release within one frame still ends clean.
        if (input.WentUp)
        {
            InputEvent.FocusMono = null;
            mInput.Reset();
        }
    }
}
