namespace Quarvel.Air.Analytics;

/// <summary>Tells the back ends which game and version this is.</summary>
public sealed class QZ_AnalyticsInit : KeptService<QZ_AnalyticsInit>
{
    public const string LogTag = "[QZ_AnalyticsInit]";

    protected override void StartService() => QZ_AnalyticsUtility.UpdateAppProperties();
}
