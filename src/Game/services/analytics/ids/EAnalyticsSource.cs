namespace Quarvel.Air.Analytics;

/// <summary>The back ends, as the filter knows them.</summary>
public enum EAnalyticsSource { Facebook, Firebase, AppsFlyer, Sensors, Count }
