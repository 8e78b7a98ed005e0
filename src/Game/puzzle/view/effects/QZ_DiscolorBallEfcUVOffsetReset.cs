/// <summary>Starts the scrolling of a colour change over, since its effect comes from a pool.</summary>
public sealed class QZ_DiscolorBallEfcUVOffsetReset : Component
{
    public required UVAnimation UVAnimation;

    public void DoReset()
    {
        UVAnimation.Enabled = false;
        UVAnimation.OffsetX = UVAnimation.OffsetY = -1;
        UVAnimation.Enabled = true;
    }
}
