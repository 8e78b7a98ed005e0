/*
 * Maps a share t, from 0 to 1, to eased progress by a formula chosen by the enum value. Up to
 * rounding, the curves start at 0 and end at 1, though the Back and Elastic ones leave that range
 * in between. Nothing clamps t.
 */
namespace Engine;

public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InExpo, OutExpo, InOutExpo,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic,
    InBounce, OutBounce,
}

public static class Easing
{
    private const float Over = 1.70158f;

    /// <summary>
    /// Expo and Elastic set their ends by hand: at t = 0 the power alone would leave InExpo at
    /// 2^-10, about 0.001. Linear has no case and falls to the last one.
    /// </summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => t * t,
        Ease.OutQuad => 1 - (1 - t) * (1 - t),
        Ease.InOutQuad => InOut(Ease.InQuad, t),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => 1 - MathF.Pow(1 - t, 3),
        Ease.InOutCubic => InOut(Ease.InCubic, t),
        Ease.InQuart => t * t * t * t,
        Ease.OutQuart => 1 - MathF.Pow(1 - t, 4),
        Ease.InOutQuart => InOut(Ease.InQuart, t),
        Ease.InExpo => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10),
        Ease.OutExpo => t >= 1 ? 1 : 1 - MathF.Pow(2, -10 * t),
        Ease.InOutExpo => InOut(Ease.InExpo, t),
        Ease.InBack => t * t * ((Over + 1) * t - Over),
        Ease.OutBack => 1 - Ease.InBack.At(1 - t),
        Ease.InOutBack => InOut(Ease.InBack, t),
        Ease.InElastic => 1 - Ease.OutElastic.At(1 - t),
        Ease.OutElastic => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3) + 1,
        Ease.InBounce => 1 - Ease.OutBounce.At(1 - t),
        Ease.OutBounce => Bounce(t),
        _ => t,
    };

    /// <summary>
    /// Runs the In curve at double speed, then its mirror image. With InQuad, 0.25 gives 0.125 and
    /// 0.75 gives 0.875.
    /// </summary>
    private static float InOut(Ease half, float t) => t < 0.5f ? half.At(2 * t) / 2 : 1 - half.At(2 - 2 * t) / 2;

    private static float Bounce(float t)
    {
        const float strength = 7.5625f, part = 2.75f;
        if (t < 1 / part)
            return strength * t * t;
        // The assignment runs before the second factor is read, so the shifted t is squared: 0.5
        // becomes about -0.045 and gives 0.766.
        if (t < 2 / part)
            return strength * (t -= 1.5f / part) * t + 0.75f;
        if (t < 2.5f / part)
            return strength * (t -= 2.25f / part) * t + 0.9375f;
        return strength * (t -= 2.625f / part) * t + 0.984375f;
    }
}
