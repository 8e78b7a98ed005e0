/// <summary>Ends the game when Escape is pressed on the bare map.</summary>
public sealed class VZ_GameQuit : Component
{
    protected override void HandleFrame()
    {
        if (Host.Current.Input.BackPressed && VZ_GameInitLoading.Instance is { } home && home.IsMapBare())
            Host.Current.Quit();
    }
}
