using System.Collections;

namespace Engine;

/// <summary>The clips of a player by name. A missing name is logged once and plays nothing.</summary>
public sealed class ClipList : IEnumerable<Clip>
{
    private readonly List<Clip> clips = [];
    private HashSet<string>? missing;

    public int Count => clips.Count;
    public Clip? First => clips.Count > 0 ? clips[0] : null;

    public void Add(Clip clip) => clips.Add(clip);

    public void Add(IEnumerable<Clip> several) => clips.AddRange(several);

    public bool Has(string name) => clips.Exists(clip => clip.Name == name);

    /// <summary>Length of a clip, 0 without it.</summary>
    public float Length(string name) => Get(name, null)?.Length ?? 0;

    public IEnumerator<Clip> GetEnumerator() => clips.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal Clip? Get(string name, Component? owner)
    {
        foreach (var clip in clips)
            if (clip.Name == name)
                return clip;
        if (owner != null && (missing ??= []).Add(name))
            Host.Current.Log.Warning($"{owner.Object.Path} has no clip {name}.", owner);
        return null;
    }
}
