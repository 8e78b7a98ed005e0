/// <summary>A part of the tree that decides what comes out of a generator cell.</summary>
public interface QZ_IGenerator
{
    /// <summary>The next node, or none when every choice is exhausted or at its limit.</summary>
    QZ_NodeKey? GenerateNodeKey();

    void Add(QZ_IGenerator child);

    /// <summary>Its weight among its siblings; below 0 the number of times it is served in turn.</summary>
    float Probability { get; }

    /// <summary>Asked before all weights and turns.</summary>
    bool ShouldGenerateFirst { get; }

    QZ_NodeInitProp? GetProp();

    /// <summary>The marker on the generator cell shows it.</summary>
    bool ShouldHighlight { get; }

    List<QZ_NodeInitProp>? GetHighlightTypes();
}
