/*
 * Copies the authored service tables into a temporary folder, breaks one row in one of them, and
 * checks that the content check names that table and the broken rule.
 */
using Content;

namespace Tests.Services;

public sealed class ServiceContentTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("fairground-");

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(PlacementTable.File, "Interstitial,,yes,0,6,", "Interstitial,,yes,0,0,", "a unit has both a cool-down and a limit, or neither")]
    [InlineData(PlacementTable.File, "RewardedVideo,AdShop,", "#", "AdShop has no row")]
    [InlineData(PlacementTable.File, ",AdShop,", ",AddStep,", "AddStep has a row too many")]
    [InlineData(PlacementTable.File, ",FreeCoins,yes,", ",FreeCoins,yes,-", "is below 0")]
    [InlineData(FilterTable.File, "Event,GDPR,no", "Event,GDPR,maybe", "'maybe' is neither yes nor no")]
    [InlineData(FilterTable.File, "Property,deviceid,", "Property,DeviceId,", "deviceid has no row")]
    public void A_broken_rule_is_named(string file, string text, string changed, string rule)
    {
        // The tables are written into this subfolder, and File.WriteAllText does not create
        // folders.
        folder.CreateSubdirectory("services");
        foreach (var table in (string[])[PlacementTable.File, FilterTable.File])
        {
            var authored = File.ReadAllText(Path.Combine(Repository.Root, "content", table));
            // Only the table of the case is changed; the other is copied as it is. If the authored
            // text no longer held the phrase, Replace would change nothing and the test would fail
            // for want of a problem.
            File.WriteAllText(Path.Combine(folder.FullName, table), table == file ? authored.Replace(text, changed) : authored);
        }
        var problems = new Problems();
        new ServiceContent().Check(new ContentFolders(folder.FullName, Path.Combine(folder.FullName, "packed")), problems);
        Assert.Contains(problems.Lines, line => line.StartsWith(file, StringComparison.Ordinal) && line.Contains(rule));
    }
}
