/// <summary>One pick of the lotto.</summary>
/// <param name="choose">The normal numbers.</param>
/// <param name="chooseRed">The lucky number.</param>
public sealed record ChooseList(IReadOnlyList<int> choose, int chooseRed);
