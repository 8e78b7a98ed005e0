namespace Engine;

/// <summary>
/// A short motion of named children: what an artist would do with bones. Places, turns and sizes are relative to the
/// template's pose, so 0 (or 1 for a size) is at rest. Clips hold no state and may be shared by all clones.
/// <code>new Clip("idle", 1.2f, loop: true).Scale("Body", (0, 1), (0.6f, 1.05f), (1.2f, 1)).Turn("Wing", (0, 0), (0.6f, 12), (1.2f, 0))</code>
/// The path "" is the object that carries the player.
/// </summary>
public sealed class Clip(string name, float length, bool loop = false)
{
    internal enum Property { X, Y, ScaleX, ScaleY, Turn, Alpha, Active, Tint, Picture }

    internal sealed record Track(string Path, Property Property, Curve? Curve, (float Time, object Value)[]? Steps);

    internal readonly List<Track> Tracks = [];
    internal readonly List<(float Time, string Name)> Events = [];

    public string Name { get; } = name;
    public float Length { get; } = length;

    /// <summary>Whether it starts anew at its end when nothing else is said.</summary>
    public bool Loop { get; } = loop;

    public Clip X(string path, params (float, float)[] keys) => Add(path, Property.X, keys);
    public Clip Y(string path, params (float, float)[] keys) => Add(path, Property.Y, keys);
    public Clip ScaleX(string path, params (float, float)[] keys) => Add(path, Property.ScaleX, keys);
    public Clip ScaleY(string path, params (float, float)[] keys) => Add(path, Property.ScaleY, keys);
    public Clip Scale(string path, params (float, float)[] keys) => ScaleX(path, keys).ScaleY(path, keys);

    /// <summary>Degrees, against the clock.</summary>
    public Clip Turn(string path, params (float, float)[] keys) => Add(path, Property.Turn, keys);

    /// <summary>The alpha of the image, text or canvas group there.</summary>
    public Clip Fade(string path, params (float, float)[] keys) => Add(path, Property.Alpha, keys);

    public Clip Tint(string path, params (float Time, Color Color)[] keys)
    {
        Tracks.Add(new Track(path, Property.Tint, null, [.. keys.Select(key => (key.Time, (object)key.Color))]));
        return this;
    }

    /// <summary>Changes the sprite at once at each key.</summary>
    public Clip Picture(string path, params (float Time, Sprite? Sprite)[] keys)
    {
        Tracks.Add(new Track(path, Property.Picture, null, [.. keys.Where(key => key.Sprite != null).Select(key => (key.Time, (object)key.Sprite!))]));
        return this;
    }

    /// <summary>Shows and hides a child at once at each key.</summary>
    public Clip Show(string path, params (float Time, bool Visible)[] keys)
    {
        Tracks.Add(new Track(path, Property.Active, null, [.. keys.Select(key => (key.Time, (object)key.Visible))]));
        return this;
    }

    /// <summary>Calls what the player has bound to that name, also when a long frame jumps over it.</summary>
    public Clip At(float time, string happens)
    {
        Events.Add((time, happens));
        Events.Sort(static (a, b) => a.Time.CompareTo(b.Time));
        return this;
    }

    private Clip Add(string path, Property property, (float, float)[] keys)
    {
        var curve = new Curve();
        foreach (var (time, value) in keys)
            curve.Add(time, value);
        Tracks.Add(new Track(path, property, curve, null));
        return this;
    }
}
