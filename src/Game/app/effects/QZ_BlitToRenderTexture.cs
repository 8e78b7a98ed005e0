/// <summary>
/// Keeps how far the shadows of flying pieces lie from them. The window draws no second picture of the board, so nothing
/// more is done with it.
/// </summary>
public sealed class QZ_BlitToRenderTexture : Component
{
    public float ShadowBaseZ { get; private set; }
    public Vector2 ShadowOffsetRate { get; private set; }

    protected override void HandleStarted()
    {
        var config = QZ_SwitchConfiguration.Instance;
        ShadowBaseZ = config.ShadowBaseZ;
        ShadowOffsetRate = new Vector2(config.ShadowOffsetXRate, config.ShadowOffsetYRate);
    }
}
