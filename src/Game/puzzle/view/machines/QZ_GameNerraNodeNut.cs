/*
 * Keeps a nut's skeleton at a low order from Reset on and lifts it to a high one in DoPop, before
 * the base class handles the pop; the hits themselves run in the base class.
 */
using TamselFramework;

/// <summary>A nut that opens a little with each hit.</summary>
public sealed class QZ_GameNerraNodeNut : QZ_GameNerraNodeHPSpine
{
    private const int Resting = 1, Leaving = 101;

    public override void Reset()
    {
        base.Reset();
        SkeletonAni.Order = Resting;
        QZ_NerraShadowHelper.ResetPuzzleLayer(Object);
    }

    public override void DoFadeIn(float duration)
    {
        base.DoFadeIn(duration);
        FadeInFigure(duration);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        SkeletonAni.Order = Leaving;
        base.DoPop(popMethod, finish);
    }
}
