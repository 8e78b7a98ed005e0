/// <summary>Loads a scene by its index, without the curtain, and arms the way back of <see cref="QZ_BackBehaviour"/>.</summary>
public sealed class QZ_SceneSwitchBehaviour : Component
{
    public int sceneIndex { get; init; }

    public void SwitchScene()
    {
        QZ_BackBehaviour.response = true;
        Host.Current.Scenes.Load(sceneIndex);
    }
}
