namespace Engine;

/// <summary>A service of the world outside that is handed to the host. The game knows it by an interface of its own.</summary>
public interface IOutside
{
    /// <summary>Once a frame, on the main thread: hands over the answers that are due.</summary>
    void Step();
}
