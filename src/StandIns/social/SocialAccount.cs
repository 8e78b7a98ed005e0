using System.Globalization;
using System.Text.RegularExpressions;

namespace StandIns;

/// <summary>One of the seven who live at the stand-in social network: two for the player to pick, and their five friends.</summary>
/// <param name="ServerId">A friend's user id at the game server.</param>
public sealed record SocialAccount(string Name, string Id, string ServerId = "", int ClearedLevel = 0)
{
    public static readonly SocialAccount Fox = new("Fox", "100001"), Owl = new("Owl", "100002");

    public static readonly SocialAccount
        Bear = new("Bear", "200012", "1000012", 8),
        Hare = new("Hare", "200015", "1000015", 17),
        Otter = new("Otter", "200016", "1000016", 17),
        Mole = new("Mole", "200018", "1000018", 33),
        Deer = new("Deer", "200019", "1000019", 52);

    public static IReadOnlyList<SocialAccount> Players { get; } = [Fox, Owl];

    public static IReadOnlyList<SocialAccount> Friends { get; } = [Bear, Hare, Otter, Mole, Deer];

    public static IReadOnlyList<SocialAccount> All { get; } = [.. Players, .. Friends];

    /// <summary>The name of its sprite, and of the PNG file that the server hands out.</summary>
    public string Portrait => $"portrait-{Name.ToLowerInvariant()}";

    public string PortraitPath => $"/pictures/{Portrait}.png";

    public byte[] PortraitFile => Embedded.Bytes($"{Portrait}.png")!;

    public static SocialAccount? Find(string? id) => All.FirstOrDefault(account => account.Id == id);

    /// <summary>Always the same, and between the level's first and third star; none for a level that it has not cleared.</summary>
    public int? ScoreOf(int level)
    {
        if (level > ClearedLevel || Regex.Match(Embedded.Text($"level-{level:000}.txt"), @"StarScore (\d+) \d+ (\d+)") is not { Success: true } stars)
            return null;
        var (first, third) = (Number(stars.Groups[1].Value), Number(stars.Groups[2].Value));
        var percent = (Number(Id) * 31 + level * 47) % 101;
        return first + (third - first) * percent / 1000 * 10;

        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }
}
