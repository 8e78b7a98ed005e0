namespace Engine;

/// <summary>
/// The game can't start here, or can't go on. It passes through the frame and ends the program; its message is one line for the player.
/// </summary>
public sealed class StartException(string message, Exception? cause = null) : Exception(message, cause)
{
    /// <summary>The exception itself, or the one that a task or a constructor has wrapped in it. None for all others.</summary>
    public static StartException? Within(Exception? exception) => exception == null ? null : exception as StartException ?? Within(exception.InnerException);
}
