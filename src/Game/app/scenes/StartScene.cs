using System.Collections;
using Quarvel.Air.IronSourceSDK;

/// <summary>The first scene: it greets the player until assets and tables are there, and opens the puzzle.</summary>
public static class StartScene
{
    public const string Name = "Start";

    public static IEnumerable<SceneObject> Build()
    {
        yield return PuzzleGameScene.Background();
        yield return new SceneObject(Name) { IsScreen = true, Components = { new Canvas(), new Loader() }, Children = { Kit.Picture("logo").At(0, 260) } };
    }

    private sealed class Loader : Component
    {
        protected override void HandleStarted() => StartRoutine(Load());

        private static IEnumerator Load()
        {
            // Everything from here on keeps the window waiting, so the greeting comes first.
            yield return null;
            var assets = VZ_GameAssetManager.Instance;
            if (assets.GetBundleLoadingState() == BundleLoadingState.None)
                assets.StartDownloading();
            while (!assets.IsDownloadEnd())
                yield return null;
            ServiceObjects.Create();
            while (!QZ_IronSourceInit.IsGDPROK)
                yield return null;
            _ = VZ_GameUpdateMain.Instance;
            StartOptions.Current.Prepare();
            if (StartOptions.Current.NamedLevel is { } name)
                QZ_GameLevelManager.Instance.SetLevelFromExtern(name, "", "", "");
            VZ_UILoadLevelManager.LoadLevel();
        }
    }
}
