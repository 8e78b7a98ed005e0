using TamselFramework;

/// <summary>Short effects by name. Each is lent by its pool, for some seconds of engine time or until its owner returns it.</summary>
public static class QZ_GameNerraEffect
{
    /// <param name="time">0 leaves it until its owner returns it.</param>
    public static SceneObject? PlayEffect(string path, Vector3 pos, float time, float scale) =>
        PlayEffect(path, pos, Vector3.Zero, time, scale);

    public static SceneObject? PlayEffect(string path, Vector3 pos, Vector3 rotation, float time, float scale) =>
        QZ_GameMain.Instance is { } main ? PlayEffect(path, main.GetPopEffLayer(path), pos, rotation, time, scale) : null;

    public static SceneObject? PlayEffect(string path, SceneObject parent, Vector3 pos, float time, float scale) =>
        PlayEffect(path, parent, pos, Vector3.Zero, time, scale);

    public static void PlayHPDownEffcet(QZ_GameNerraNode node, string effectName, float time)
    {
        if (effectName != "")
            PlayEffect(effectName, node.Object.WorldPosition, time, 1);
    }

    /// <summary>Flies something that was collected to its icon.</summary>
    public static void PlayNodeDropOutAnimation(Vector3 target, SceneObject obj, Callback onComplete, float delay) =>
        obj.MoveTo(target, QZ_SwitchConfiguration.Instance.CollectTargetTime).Ease(Ease.InQuad).Delay(delay).OnEnd(() => onComplete());

    private static SceneObject? PlayEffect(string path, SceneObject parent, Vector3 pos, Vector3 rotation, float time, float scale) =>
        VZ_GameUtility.PlayPooledAutoNew(path, parent, pos, new Vector3(scale), rotation, null, time);
}
