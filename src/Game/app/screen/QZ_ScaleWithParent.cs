/// <summary>Copies its parent's scale.</summary>
public sealed class QZ_ScaleWithParent : Component
{
    protected override void HandleFrame()
    {
        // A root object has no parent and keeps its own scale.
        if (Object.Parent is { } parent)
            Object.Scale = parent.Scale;
    }
}
