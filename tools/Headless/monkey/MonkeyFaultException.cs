namespace Headless;

/// <summary>Ends a monkey's run with what it has found.</summary>
internal sealed class MonkeyFaultException(string fault) : Exception(fault);
