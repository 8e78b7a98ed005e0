namespace Quarvel.Air.Firebase;

/// <summary>The SDK that logs events with typed parameters. Nothing else may be called before its dependencies are available.</summary>
public interface IEventLog
{
    /// <param name="done">Called on the main thread.</param>
    void CheckAndFixDependencies(Action<DependencyStatus> done);

    void SetUserId(string userId);

    void SetUserProperty(string name, string value);

    void LogEvent(string name, params IReadOnlyList<EventParameter> parameters);
}

public enum DependencyStatus { Available, Unavailable }

/// <param name="Value">An int, a long, a double or a text.</param>
public readonly record struct EventParameter(string Name, object Value);
