namespace Engine;

/// <summary>The game can't start here; its message is for the player.</summary>
public sealed class StartException(string message, Exception? cause = null) : Exception(message, cause);
