/// <summary>Tells the shadows on its object how far they lie from the pieces that cast them.</summary>
public sealed class QZ_BlitToRenderTexture : Component
{
    /// <summary>What the shadows are drawn into.</summary>
    public required Shadows myTex { get; init; }

    protected override void HandleStarted()
    {
        var config = QZ_SwitchConfiguration.Instance;
        myTex.BaseZ = config.ShadowBaseZ;
        myTex.OffsetRate = new Vector2(config.ShadowOffsetXRate, config.ShadowOffsetYRate);
    }
}
