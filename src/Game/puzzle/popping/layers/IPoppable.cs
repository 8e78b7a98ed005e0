using static QZ_NerraScene;

/// <summary>
/// Everything on the board that can take a hit: a cell, the node on it, and the elements that lie on either. A question
/// about a cell or a node is answered yes only when every one of its layers says yes.
/// </summary>
public interface IPoppable
{
    /// <summary>The kind, which fixes the layer.</summary>
    PopableElementType PopableType { get; }

    /// <summary>Takes one hit.</summary>
    /// <param name="source">The node that triggered the pop.</param>
    /// <param name="forcePop">Skips the question whether it may be hit.</param>
    PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop);

    /// <summary>Acts, carried by a hit, on a cell that the hit reaches. Grass spreads this way.</summary>
    void PopTarget(QZ_NerraPoppingMethod popMethod, QZ_NerraBlockInstance target);

    /// <summary>Takes a touch; the answer is what the next layer gets.</summary>
    InfluenceParam Influence(InfluenceParam influPara);

    /// <summary>May the node on the cell fall away.</summary>
    bool CanDrop();

    /// <summary>May the node on the cell be swapped.</summary>
    bool CanSwitch();

    /// <summary>May the node be replaced by one of another kind.</summary>
    bool CanChangeKey();

    /// <summary>May the tile count as one of its colour.</summary>
    bool CanMatch();

    bool CanSpreadGrass();

    /// <summary>May a node cross this side of the cell.</summary>
    bool CanSwitchInDirection(PuzzleDir dir);
}
