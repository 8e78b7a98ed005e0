/*
 * Lets the freed dog hop, then raises it over the other nodes and plays its pop animation, while
 * Reset puts a reused dog back to its resting order.
 */
using TamselFramework;

/// <summary>A dog that is freed from its stone.</summary>
public sealed class QZ_GameNerraNodeDogRock : QZ_GameNerraNodeHPSpine
{
    private const int Resting = 10;

    public float PopDelay = 0.5f;

    public override void Reset()
    {
        base.Reset();
        SkeletonAni.Order = Resting;
    }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        base.DoHurt(popMethod);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.RockDog);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        SkeletonAni.Play("idle4");
        QZ_GameNerraEffect.PlayHPDownEffcet(this, GetPoppingEffName(), EffectTime);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.RockDog);
        // The delay matches the 0.5 seconds of "idle4", so a shorter one would cut the hop off.
        After(PopDelay, () =>
        {
            SkeletonAni.Order = TopOrder;
            PlayPopAnimation(finish);
        });
    }
}
