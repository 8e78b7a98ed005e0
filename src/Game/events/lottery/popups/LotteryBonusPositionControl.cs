/// <summary>Where the result view puts a certain number of rewards.</summary>
public sealed class LotteryBonusPositionControl : Component
{
    public required SceneObject[] positions { get; init; }
}
