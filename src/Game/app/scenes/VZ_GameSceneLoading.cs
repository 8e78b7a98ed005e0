/// <summary>The controller of the empty scene that every switch passes through.</summary>
public sealed class VZ_GameSceneLoading : VZ_SceneBase
{
    public const string SceneName = "GameSceneLoading";

    public static IEnumerable<SceneObject> Build() => [new SceneObject(SceneName) { Components = { new VZ_GameSceneLoading() } }];
}
