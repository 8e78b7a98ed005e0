/// <summary>The order in which a cell tries its sources: the lowest number first.</summary>
public enum DropPriorityType
{
    /// <summary>Teleports.</summary>
    Highest = -10,
    High = 0,
    Low = 1,
}
