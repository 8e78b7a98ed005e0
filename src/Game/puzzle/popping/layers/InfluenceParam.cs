/// <summary>A touch on its way through the layers of a cell.</summary>
public sealed class InfluenceParam
{
    public static readonly InfluenceParam NONE = new();

    public InfluenceType InfluType;
    public InfluenceResult LastResult = InfluenceResult.None;

    /// <summary>The cell from which the touch comes.</summary>
    public QZ_NerraBlockInstance? InfluSourceBlock;
}
