/// <summary>Makes the manager of the windows when its button is clicked.</summary>
public sealed class QZ_CheatOpenButton : Component
{
    protected override void HandleStarted() => Get<Button>()!.AddClick(static () => _ = QZ_CheatManager.Instance);
}
