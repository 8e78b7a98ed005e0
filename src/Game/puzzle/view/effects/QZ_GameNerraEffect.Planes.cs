using TamselFramework;

/// <summary>What paper planes show.</summary>
public static partial class QZ_GameNerraEffect
{
    /// <summary>The blast from which planes set off.</summary>
    public static void PlayFlightStartEffect(SceneObject place, QZ_NerraNodeInstance node) =>
        PlayEffect(node.Type == NodeType.Merged_Cross_Cross ? "FX_7x7Pop" : "FX_BombPop", place.WorldPosition, BlastTime, 1);

    /// <summary>Lets a plane jump up as it sets off.</summary>
    public static void PlayFlightLaunchScaleEffect(Image imageForAnim, float angle)
    {
        var config = QZ_EliminateConfiguration.Instance;
        imageForAnim.Enabled = true;
        imageForAnim.Object.Angle = angle;
        imageForAnim.Object.ScaleTo(config.PlanePoppingScale, config.PlanePoppingScaleDuration).Ease(config.PlanePoppingCurve);
    }

    /// <summary>What a plane leaves behind, until it is taken off with <see cref="FadeTrail"/>.</summary>
    public static SceneObject? PlayFlightTrailEffect(SceneObject plane)
    {
        var trail = PlayEffect("FX_Planeweuowei", plane, plane.WorldPosition, 0, 1);
        trail?.SetAsFirst();
        return trail;
    }

    public static void FadeTrail(SceneObject trail)
    {
        const float fades = 0.5f;
        trail.SetParent(QZ_GameMain.Instance!.GetPopEffLayer(QZ_GamePlane.PLANE_NAME));
        trail.GetInChildren<Particles>()!.Stop();
        EngineTimer.Start(QZ_GameMain.Instance, fades, () => QZ_GameMain.UnloadObject(trail));
    }

    public static void PlayFlightHitTargetEffect(SceneObject plane) => PlayEffect("FX_PlaneHit", plane.WorldPosition, 1.5f, 1);

    /// <summary>The glow on a tile that is about to become an item.</summary>
    public static void PlayBoostEffect(SceneObject place) => PlayEffect("FX_Boost_Glow", place.WorldPosition, 1.5f, 1);

    /// <summary>All planes of the level fly in pairs.</summary>
    public static void PlayDoublePlaneBoostEffect()
    {
        if (PlayEffect("FX_Plane_Animation", Vector3.Zero, 3, 1) is { } effect)
            effect.Position = Vector3.Zero;
    }
}
