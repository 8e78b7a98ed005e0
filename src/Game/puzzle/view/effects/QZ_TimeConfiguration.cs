public sealed class QZ_TimeConfiguration : MarloFramework.Singleton<QZ_TimeConfiguration>
{
    /// <summary>The flight of bought moves to their counter.</summary>
    public Curve DailyRewardCollectCurve = Curve.Straight;
}
