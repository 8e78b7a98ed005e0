/// <summary>The first scene: it hands over to the home scene, which runs the start-up.</summary>
public sealed class TransToFirstScene : Component
{
    public const string SceneName = "Start";

    /// <summary>It is drawn for one frame, and shows what the home scene then goes on showing.</summary>
    public static IEnumerable<SceneObject> Build() =>
        [
            new SceneObject(SceneName)
            {
                IsScreen = true, Components = { new Canvas(), new TransToFirstScene() }, Children = { LoadingScreen.Template(out _, out _) },
            },
        ];

    protected override void HandleCreated()
    {
        LocalAssetBundles.LoadAssetBundlesAdvance(force: false);
        Host.Current.Scenes.Load(VZ_UILoadLevelManager.HomeScene);
    }
}
