/// <summary>The puzzle clock: seconds since the level began, running only while the level is stepped.</summary>
public sealed class QZ_NerraTimer : SimpleSingleton<QZ_NerraTimer>
{
    private float _currentTime;
    private float _deltaTime;

    public static float time => Instance._currentTime;

    public static float deltaTime => Instance._deltaTime;

    public void Update(float deltaTime)
    {
        _deltaTime = deltaTime;
        _currentTime += deltaTime;
    }

    /// <summary>Sets the frame's step without moving the clock.</summary>
    public void UpdateDeltaTime(float scale) => _deltaTime = Time.Delta * scale;
}
