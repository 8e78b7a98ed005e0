/// <summary>Curves that several views share.</summary>
public sealed class QZ_TimeConfiguration : MarloFramework.Singleton<QZ_TimeConfiguration>
{
    /// <summary>How bought moves fly to the moves counter.</summary>
    public Curve DailyRewardCollectCurve = new();
}
