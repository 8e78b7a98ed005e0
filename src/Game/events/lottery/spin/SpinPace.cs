/// <summary>A series of spins gets faster from stop to stop.</summary>
internal static class SpinPace
{
    private const float maxSpeed = 2, deltaSpeed = 0.25f;

    /// <param name="stop">From 1.</param>
    public static float At(int stop) => MathF.Min(maxSpeed, (Math.Max(stop, 1) - 1) * deltaSpeed + 1);
}
