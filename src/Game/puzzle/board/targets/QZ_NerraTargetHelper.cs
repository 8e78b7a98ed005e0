using Quarvel.LevelData;

public static class QZ_NerraTargetHelper
{
    /// <summary>A new list with each kind once, its counts added up.</summary>
    public static List<LevelTarget> Combine(IEnumerable<LevelTarget> targets)
    {
        var combined = new List<LevelTarget>();
        foreach (var target in targets)
            if (combined.Find(known => known.Type == target.Type) is { } same)
                same.Count += target.Count;
            else
                combined.Add(target.Clone());
        return combined;
    }

    /// <summary>The targets that are still open.</summary>
    public static List<LevelTarget> Compress(List<LevelTarget> targets) => targets.FindAll(target => target.Count > 0);

    public static bool IsDropCollectTarget(QZ_GameTargetType Type) =>
        Type is QZ_GameTargetType.DropCollect or QZ_GameTargetType.DropCollect2 or QZ_GameTargetType.DropCollect3 or QZ_GameTargetType.DropCollect4;
}
