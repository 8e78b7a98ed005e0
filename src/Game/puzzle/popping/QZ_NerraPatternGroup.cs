/// <summary>A pop whose cells follow from the pattern of an item.</summary>
public abstract class QZ_NerraPatternGroup
{
    public enum Pattern
    {
        None = -1,
        LineUp = 0,
        LineDown = 1,
        LineLeft = 2,
        LineRight = 3,
        Cross = 4,
        Area = 5,
        NodeColor = 6,
        All = 7,
        PresetGroupID = 8,
        Count = 9,
    }
}
