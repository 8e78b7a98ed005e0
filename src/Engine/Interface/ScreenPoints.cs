namespace Engine;

/// <summary>Between points of the reference screen and an object's own units, relative to its pivot.</summary>
public static class ScreenPoints
{
    public static Vector2 FromScreen(this SceneObject obj, Vector2 point)
    {
        var local = obj.ToLocal(Host.Current.Screen.ToWorld(point));
        return new Vector2(local.X, local.Y);
    }

    public static Vector2 OnScreen(this SceneObject obj, Vector2 local = default) =>
        Host.Current.Screen.ToScreen(obj.ToWorld(new Vector3(local, 0)));
}
