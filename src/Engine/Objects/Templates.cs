namespace Engine;

/// <summary>
/// Everything that is instantiated by name: a function that builds a fresh tree, under its asset path, in any letter
/// case. Cloning is calling the function again.
/// </summary>
public sealed class Templates
{
    private readonly Dictionary<string, (string Path, Func<SceneObject> Build)> all = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, SceneObject> samples = new(StringComparer.OrdinalIgnoreCase);

    public IEnumerable<string> Paths => all.Values.Select(template => template.Path);

    public void Register(string path, Func<SceneObject> build)
    {
        if (path.Contains(" ("))
            throw new ArgumentException($"The template name {path} contains \" (\", at which pools cut the names of their clones.");
        if (!all.TryAdd(path, (path, build)))
            throw new ArgumentException($"The template {path} is registered twice.");
    }

    public bool Has(string path) => all.ContainsKey(path);

    /// <summary>Builds a fresh, detached tree, named after the last part of the path.</summary>
    public SceneObject Build(string path)
    {
        if (!all.TryGetValue(path, out var template))
            throw new KeyNotFoundException($"There is no template {path}.");
        var built = template.Build();
        built.Name = template.Path[(template.Path.LastIndexOf('/') + 1)..];
        return built;
    }

    /// <summary>Builds one and puts it into the tree; its name ends in "(Clone)".</summary>
    public SceneObject Instantiate(string path, SceneObject? parent = null)
    {
        var built = Build(path);
        built.Name += "(Clone)";
        built.SetParent(parent, keepWorld: false);
        return built;
    }

    /// <summary>
    /// One detached tree for each template, to read fields from; none of its handlers run. Never ask for one that
    /// holds a component which registers itself in its constructor.
    /// </summary>
    public SceneObject? Sample(string path)
    {
        if (!samples.TryGetValue(path, out var sample) && Has(path))
            samples[path] = sample = Build(path);
        return sample;
    }
}
