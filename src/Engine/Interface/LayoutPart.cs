namespace Engine;

/// <summary>Base of what the layout step runs. Switched off, it leaves everything where it is.</summary>
public abstract class LayoutPart : Component
{
    internal int Rank;

    internal abstract void Apply(bool always);

    /// <summary>Inactive objects and those that wait for their destruction take no place.</summary>
    internal static bool TakesPlace(SceneObject child) => child is { Active: true, IsDying: false };

    protected internal override void HandleEnabled() => Layout.Add(this);

    protected internal override void HandleDisabled() => Layout.Remove(this);
}
