using TamselFramework;

/// <summary>A paper plane on its way.</summary>
public sealed class QZ_GamePlane : Component
{
    public const string PLANE_NAME = "Plane";

    private float _startAngle;
    private SceneObject? _trailEffect;

    /// <summary>Below the image, so that it turns and grows with it.</summary>
    public required Skeleton SkeletonAni;

    /// <summary>The plane until it flies.</summary>
    public required Image _planeImage;

    public Image? _shadowImage;

    /// <summary>None when no more can be lent.</summary>
    public static QZ_GamePlane? CreatePlane(Vector3 position)
    {
        var main = QZ_GameMain.Instance!;
        if (main.LoadObject(PLANE_NAME) is not { } plane)
            return null;
        plane.SetParent(main.GetPopEffLayer(PLANE_NAME));
        plane.Scale = Vector3.One;
        plane.WorldPosition = position;
        plane.Rotation = Vector3.Zero;
        return plane.Get<QZ_GamePlane>();
    }

    /// <param name="index">Which one of those that leave together.</param>
    /// <param name="directionCount">In how many directions they leave, a quarter turn apart.</param>
    public void Setup(int index, int directionCount)
    {
        _startAngle = index % directionCount * 90;
        SkeletonAni.Object.Active = false;
        Show(true);
        _planeImage.Object.Scale = Vector3.One;
    }

    /// <summary>A plane that takes off after a skipped bonus is not seen, since its layer is switched off, and marks nothing.</summary>
    public void MarkTargetHint(QZ_NerraBlockInstance cell)
    {
        if (Object.ActiveInTree)
            EngineTimer.Start(this, QZ_EliminateConfiguration.Instance.HitTargetHintDelay, () => QZ_GameCrossItemAnimationHelp.PlayPlaneTargetHint(cell));
    }

    public void StartFly(QZ_NerraBlockInstance targetBlock, Callback finish)
    {
        var angle = QZ_EliminateConfiguration.Instance.OriginalAngle + _startAngle;
        QZ_GameCrossItemAnimationHelp.DoPlaneFly(Object, targetBlock.SceneBlock.Object, angle > 180 ? angle - 360 : angle, finish);
        QZ_GameNerraEffect.PlayFlightLaunchScaleEffect(_planeImage, angle - 90);
        _trailEffect = QZ_GameNerraEffect.PlayFlightTrailEffect(Object);
        Show(false);
        SkeletonAni.Object.Active = true;
        SkeletonAni.Play("fly", loop: true);
    }

    /// <summary>Bursts where it has landed, and is gone.</summary>
    public void PlayPopEffect()
    {
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PaperPlaneHit);
        QZ_GameNerraEffect.PlayFlightHitTargetEffect(Object);
        if (_trailEffect != null)
            QZ_GameNerraEffect.FadeTrail(_trailEffect);
        _trailEffect = null;
        QZ_GameMain.UnloadObject(Object);
    }

    public static SceneObject Template()
    {
        // The height over the board only tells how far below it the shadow lies.
        const float beat = 0.3f, height = 120000;
        var skeleton = new Skeleton { Clips = { new Clip("fly", beat, loop: true).ScaleX("Body", (0, 1), (beat / 2, 0.86f), (beat, 1)) } };
        var image = new Image { Sprite = Kit.Art("plane-flying"), TakesPointer = false };
        var body = EffectParts.Picture("Body", "plane-flying", new(112));
        body.Position = new(0, 0, -height);
        QZ_NerraShadowHelper.SetPuzzleShadowLayer(body);
        return new SceneObject
        {
            Components = { new QZ_GamePlane { _planeImage = image, SkeletonAni = skeleton } },
            Children =
            {
                new SceneObject("Image")
                {
                    Size = new(112), Components = { image },
                    Children = { Kit.Group("Skeleton", body).With(skeleton) },
                },
            },
        };
    }

    private void Show(bool still)
    {
        _planeImage.Enabled = still;
        if (_shadowImage != null)
            _shadowImage.Enabled = still;
    }
}
