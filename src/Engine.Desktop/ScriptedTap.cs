namespace Engine.Desktop;

/// <summary>A touch that a run makes by itself.</summary>
/// <param name="Place">In points from the upper left corner, as measured in a screenshot.</param>
/// <param name="Object">In place of a point: the name of an object. The tap waits until a hand could reach it, and it stands still.</param>
public sealed record ScriptedTap(Moment When, Vector2 Place, string? Object = null)
{
    private readonly SteadyHand hand = new();

    /// <returns>Whether it was made.</returns>
    internal bool TryMake(Host host)
    {
        if (!When.HasCome(host))
            return false;
        if ((Object == null ? new Vector2(Place.X, host.Screen.Height - Place.Y) : hand.Follow(host.Input.Reach(Object))) is not { } point)
            return false;
        host.Input.Tap(point);
        When.Pass();
        return true;
    }
}
