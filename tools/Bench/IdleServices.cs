using Engine;
using Headless;

namespace Bench;

/// <summary>Analytics, ads and their stand-ins while nothing happens.</summary>
internal static class IdleServices
{
    /// <summary>Bytes that a frame leaves for the garbage collector.</summary>
    public static double Garbage(AssetSource assets)
    {
        using var game = new HeadlessGame(new() { Assets = assets, Scene = "" });
        VZ_GameAssetManager.Instance.StartDownloading();
        game.Until(VZ_GameAssetManager.Instance.IsDownloadEnd);
        ServiceObjects.Create();
        game.Until(game.World.Ads.IsInterstitialReady);
        return Measure.Allocation(() => game.Step());
    }
}
