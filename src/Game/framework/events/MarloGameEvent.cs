namespace TamselFramework;

/// <summary>
/// Base of everything that travels over <see cref="MarloEventManager"/>. Events are immutable: several of them are
/// one shared object that is raised again and again.
/// </summary>
public record MarloGameEvent;
