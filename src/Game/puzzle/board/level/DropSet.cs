namespace Quarvel.LevelData;

/// <summary>The numbered drop sets of a board.</summary>
public sealed class DropSet
{
    public List<DropSetConfig> Drops = [];

    /// <summary>Made from the start colours when the board is set up.</summary>
    public DropSetConfig? DefaultDropSet;

    public DropSetConfig? GetDropConfig(int id) => id == -1 ? DefaultDropSet : Drops.Find(config => config.Id == id);
}
