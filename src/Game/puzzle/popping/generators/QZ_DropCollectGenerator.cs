/*
 * Produces a collectable when the board allows its id, no limit is reached and a path under the
 * owner's cell has room for it. The enclosing group asks it before its weighted and counted
 * entries, and null lets the group go on to those.
 */
using Quarvel.LevelData;

/// <summary>A collectable, which comes whenever its area has room for one more.</summary>
public sealed class QZ_DropCollectGenerator(QZ_NerraBlockNodeGenerator owner, DropCollectProp dropProp, int id) : QZ_IGenerator
{
    private readonly int _id = id;
    private readonly DropCollectProp _dropProp = dropProp;
    private readonly QZ_NerraBlockNodeGenerator _owner = owner;

    /// <summary>
    /// Plays no part in the draw, since a group keeps children with ShouldGenerateFirst in a list
    /// of their own.
    /// </summary>
    public float Probability => 0;
    public bool ShouldGenerateFirst => true;
    public bool ShouldHighlight => _dropProp.ShouldHighlight;

    public QZ_NodeKey? GenerateNodeKey()
    {
        if (!_owner.ShouldGenerateDropCollect(_id) || GeneratorHelper.ReachedLimit(_dropProp.Prop, _owner))
            return null;
        // Reported to the board only after both checks have passed, so a refused attempt uses
        // nothing up.
        _owner.UseDrop(_id);
        return _dropProp.GenerateKey();
    }

    public void Add(QZ_IGenerator child) => throw new NotSupportedException("A collectable has no parts.");

    public QZ_NodeInitProp GetProp() => _dropProp.Prop;

    public List<QZ_NodeInitProp>? GetHighlightTypes() => null;
}
