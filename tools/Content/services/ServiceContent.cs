using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;

namespace Content;

/// <summary>The rules of the ads, which a content server may replace, and the analytics filter, which ships with the game.</summary>
public sealed class ServiceContent : IContentKind
{
    public void Check(ContentFolders folders, Problems problems)
    {
        PlacementTable.Read(folders.Source, problems);
        FilterTable.Read(folders.Source, problems);
    }

    public void Pack(ContentFolders folders)
    {
        folders.Write(QZ_PlacementConfig.AssetPath, DataAsset.Write(PlacementTable.Read(folders.Source, new Problems())));
        folders.Write(QZ_Configuration.AnalyticsConfigPath, DataAsset.Write(FilterTable.Read(folders.Source, new Problems())));
    }
}
