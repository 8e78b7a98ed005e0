/*
 * Shows a message whose button closes the tip and runs the callback straight after, without
 * waiting for the close motion to end.
 */
using TamselFramework;

/// <summary>A tip with one button.</summary>
public sealed class VZ_UITipView : VZ_UIMoveAnimationView
{
    public required Text message { get; init; }
    public required Button YesButton { get; init; }

    public void SetupInformation(string info, Callback? cb)
    {
        message.Value = info;
        // Keeps a second setup from adding its handler to the earlier one.
        YesButton.RemoveAllClicks();
        YesButton.AddClick(() =>
        {
            Close();
            cb?.Invoke();
        });
    }

    public override void Close()
    {
        base.Close();
        YesButton.RemoveAllClicks();
    }
}
