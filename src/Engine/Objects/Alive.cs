using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Destroyed is not null: whoever may hold something destroyed asks here. Safe on null. What waits for its
/// destruction at the end of the frame is still alive.
/// </summary>
public static class Alive
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? obj) => obj is { Destroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? component) =>
        component is { Destroyed: false } && component.Object is not { Destroyed: true };
}
