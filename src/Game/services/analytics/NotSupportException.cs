namespace Quarvel.Air.Analytics;

/// <summary>For a back end that is asked for something that its SDK can't do.</summary>
public sealed class NotSupportException(string? message = null) : Exception(message);
