namespace Engine;

/// <summary>Places what layouts hold: once a frame where something has changed, or at once when asked.</summary>
public static class Layout
{
    private static readonly PerHost<List<LayoutPart>> all = new(() => []);

    /// <summary>Brings everything below the object, and then the object itself, up to date inside the call.</summary>
    public static void Rebuild(SceneObject obj)
    {
        for (var i = 0; i < obj.ChildCount; i++)
            if (LayoutPart.TakesPlace(obj.Child(i)))
                Rebuild(obj.Child(i));
        if (obj.Get<FitContent>() is { Enabled: true } fit)
            fit.Apply(always: true);
        if (obj.Get<LayoutGroup>() is { Enabled: true } group)
            group.Apply(always: true);
    }

    internal static void Step()
    {
        var parts = all.Value;
        for (var i = 0; i < parts.Count; i++)
            parts[i].Apply(always: false);
    }

    /// <summary>Inner ones come first, since the outer ones ask for their size.</summary>
    internal static void Add(LayoutPart part)
    {
        var parts = all.Value;
        part.Rank = Depth(part.Object) * 2 + (part is FitContent ? 1 : 0);
        var at = 0;
        while (at < parts.Count && parts[at].Rank >= part.Rank)
            at++;
        parts.Insert(at, part);
    }

    internal static void Remove(LayoutPart part) => all.Value.Remove(part);

    private static int Depth(SceneObject obj) => obj.Parent == null ? 0 : 1 + Depth(obj.Parent);
}
