namespace Engine;

/// <summary>
/// The eye of a scene. All look at the same world and stand still; switching one off hides the canvases that name it
/// and takes the pointer from them.
/// </summary>
public sealed class Camera : Component;
