using System.Text;
using System.Text.Json.Nodes;
using StandIns;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

namespace Tests.Week;

/// <summary>What the analytics back ends were told, in short: "OpenApp", "ClickIcon MainLife", "AdRewardEntryClick AddStep", "Gold".</summary>
internal sealed class Reports
{
    private readonly List<string> lines = [];

    public int Count(string report) => lines.Count(line => line == report);

    /// <summary>Call it before the game ends: each start begins the log anew.</summary>
    public void Collect(Storage storage)
    {
        foreach (var line in Encoding.UTF8.GetString(storage.Read(AnalyticsLog.File)!).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var call = JsonNode.Parse(line)!;
            if ($"{call["call"]}" is not ("LogEvent" or "SendEvent" or "SetUserProperty"))
                continue;
            var (name, fields) = ($"{call["with"]![0]}", call["with"]![1]);
            lines.Add(
                name == "ClickIcon" ? $"{name} {(EInteractionIcon)(int)fields!["int01"]!}"
                : name.StartsWith("AdReward", StringComparison.Ordinal) || name == "AdInterEntryShow" ? $"{name} {fields!["str1"]}"
                : name);
        }
    }
}
