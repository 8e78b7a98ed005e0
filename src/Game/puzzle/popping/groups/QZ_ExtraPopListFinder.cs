public static class QZ_ExtraPopListFinder
{
    /// <summary>The neighbours of a pop that are not part of it.</summary>
    public static HashSet<QZ_NerraBlockInstance> InitExtraPopList(List<QZ_NerraBlockInstance> popList)
    {
        var neighbours = new HashSet<QZ_NerraBlockInstance>();
        foreach (var block in popList)
            neighbours.UnionWith(block.GetActiveNeighbours(false));
        neighbours.ExceptWith(popList);
        return neighbours;
    }
}
