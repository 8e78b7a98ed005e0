namespace Quarvel.LevelData;

/// <summary>A collectable that a generator brings at its own pace.</summary>
public sealed class DropCollectProp
{
    public QZ_NodeInitProp Prop = new();
    public int MinCount;

    /// <summary>Collectables of different ids take turns.</summary>
    public int ID;

    public bool ShouldHighlight;

    public QZ_NodeKey GenerateKey() => new() { Prop = Prop.Clone() };
}
