public enum BundleLoadingState
{
    None,
    VersionMapLoaded, // the tables are on their way
    BundleTableLoaded, // the bundles are on their way
    Done,
    Count,
}
