/// <summary>A shape of tiles of one colour, as offsets from a cell.</summary>
/// <param name="PriorityList">All its cells, in the order in which they are filled.</param>
/// <param name="MatchPointList">Those of them to which a swap may bring the last tile.</param>
public sealed record MatchPattern(IReadOnlyList<FastVector2Int> PriorityList, IReadOnlyList<FastVector2Int> MatchPointList);
