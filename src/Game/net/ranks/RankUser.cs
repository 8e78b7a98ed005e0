/// <summary>One row of the flower mode's ranking.</summary>
/// <param name="facebookIcon">The address of the portrait.</param>
public sealed record RankUser(string facebookId, string facebookName, int quenbrelScore, string facebookIcon);
