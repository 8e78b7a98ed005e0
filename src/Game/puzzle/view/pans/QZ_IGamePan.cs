/// <summary>One piece of an outline that is joined from cell to cell.</summary>
public interface QZ_IGamePan
{
    /// <summary>Shows the piece of that splice index.</summary>
    void ReSet(int index);

    void AddToTarget(QZ_NerraBlockInstance block, int groupId);

    void RemoveFromTarget();
}
