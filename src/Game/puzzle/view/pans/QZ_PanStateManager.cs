/// <summary>The outline pieces on the cells of a board: one for each name and group.</summary>
public sealed class QZ_PanStateManager
{
    private readonly List<Dictionary<string, QZ_IGamePan>> GameStateDic = [];

    public void Init(QZ_NerraBoard board)
    {
        GameStateDic.Clear();
        for (var i = 0; i < board.Width * board.Height; i++)
            GameStateDic.Add([]);
    }

    public static string GetAdjustedName(string name, int groupId) => groupId == -1 ? name : name + groupId;

    /// <summary>The piece of a cell, taken from its pool when there is none yet. None when the pool has none to give.</summary>
    public QZ_IGamePan? GetGameState(QZ_NerraBlockInstance block, string name, int groupId)
    {
        var pans = GameStateDic[block.Index];
        var key = GetAdjustedName(name, groupId);
        if (!pans.TryGetValue(key, out var pan) && QZ_GameMain.Instance?.LoadObject(name)?.Get<QZ_IGamePan>() is { } fresh)
        {
            pans[key] = pan = fresh;
            pan.AddToTarget(block, groupId);
        }
        return pan;
    }

    public void RemoveGameState(QZ_NerraBlockInstance block, string name, int groupId)
    {
        if (block.Index >= GameStateDic.Count)
            TamselFramework.GameDebug.LogError($"Error Index {block.Index} name {name}");
        else if (GameStateDic[block.Index].Remove(GetAdjustedName(name, groupId), out var pan))
            pan.RemoveFromTarget();
    }

    public void ClearGameState(string name, int groupId)
    {
        foreach (var pans in GameStateDic)
            if (pans.Remove(GetAdjustedName(name, groupId), out var pan))
                pan.RemoveFromTarget();
    }
}
