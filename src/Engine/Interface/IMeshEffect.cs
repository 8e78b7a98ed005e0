namespace Engine;

/// <summary>A component beside a <see cref="Text"/> that moves its letters whenever they have been laid out anew.</summary>
public interface IMeshEffect
{
    const int CornersPerLetter = 6;

    /// <summary>Gets two triangles for each character of the text's value, also for line breaks. A letter follows its first corner.</summary>
    void ModifyMesh(Span<Vector3> vertices);
}
