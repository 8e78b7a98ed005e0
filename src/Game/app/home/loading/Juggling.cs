/// <summary>Keeps its children in the air: each flies in a high arc to the right paw, and is passed back low to the left one.</summary>
public sealed class Juggling : Component
{
    private const float FlightTime = 1.6f, PassTime = 0.16f;

    /// <summary>From the middle to each paw, and from the paws to the top of the arc.</summary>
    public Vector2 Reach { get; init; }

    protected override void HandleEnabled() => Place();

    protected override void HandleLateFrame() => Place();

    private void Place()
    {
        const float round = FlightTime + PassTime;
        for (var i = 0; i < Object.ChildCount; i++)
        {
            var (tile, time) = (Object.Child(i), (Time.Now + round * (i + 0.3f) / Object.ChildCount) % round);
            if (time < FlightTime)
            {
                // The arc bulges beyond the paws, so that the tiles stay clear of his head.
                var (sin, cos) = MathF.SinCos(MathF.PI * time / FlightTime);
                tile.At(-cos * Reach.X * (1 + 0.7f * sin), sin * Reach.Y);
            }
            else
                tile.At(Reach.X * (1 - 2 * (time - FlightTime) / PassTime), -60 * MathF.Sin(MathF.PI * (time - FlightTime) / PassTime));
            tile.Angle = -360 * time / round + 180;
        }
    }
}
