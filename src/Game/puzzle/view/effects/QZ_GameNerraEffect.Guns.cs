/*
 * Plays pooled effects at the world position of a gun or its target through the shared PlayEffect.
 * Only the bubble is steered further, so that it arrives just as its particles die.
 */
using static QZ_NerraScene;

/// <summary>What water guns show.</summary>
public static partial class QZ_GameNerraEffect
{
    /// <summary>
    /// Indexed by the number of the direction, so only 0 to 3 are valid.
    /// </summary>
    private static readonly string[] WaterShots = [.. Enumerable.Range(0, 4).Select(dir => "FX_SuperGunWaterShot_" + (PuzzleDir)dir)];

    public static void PlaySuperGunAreaEffect(SceneObject place) => PlayEffect("FX_SuperGunBomb", place.WorldPosition, BlastTime, 1);

    public static void PlaySuperGunShootEffect(SceneObject gun, PuzzleDir dir) => PlayEffect(WaterShots[(int)dir], gun.WorldPosition, 1, 1);

    public static void PlaySuperGunSmokeEffect(SceneObject gun) => PlayEffect("FX_SuperGunSmoke", gun.WorldPosition, 1, 1);

    /// <summary>A bubble that flies to a tile and bursts there.</summary>
    public static void PlaySuperGunBubbleEffect(SceneObject start, SceneObject end, float duration)
    {
        if (PlayEffect("FX_SuperGunBubble", start.WorldPosition, duration + 1, 1) is not { } bubble)
            return;
        var particles = bubble.GetInChildren<Particles>()!;
        particles.StartLifetime = (duration, duration);
        // Particles already emitted would keep the lifetime they were born with, so the emission
        // starts afresh.
        particles.Clear();
        particles.Play();
        bubble.MoveTo(end.WorldPosition, duration).Ease(Ease.OutQuad);
    }
}
