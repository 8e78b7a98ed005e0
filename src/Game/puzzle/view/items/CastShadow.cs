/// <summary>Keeps a shadow straight below its parent, however that is turned.</summary>
public sealed class CastShadow : Component
{
    /// <summary>In points.</summary>
    public required float Drop { get; init; }

    protected override void HandleLateFrame() => Object.WorldPosition = Object.Parent!.WorldPosition - new Vector3(0, Drop / Screen.PointsPerUnit, 0);
}
