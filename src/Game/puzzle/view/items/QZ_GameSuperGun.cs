/// <summary>The water gun that shoots.</summary>
public sealed class QZ_GameSuperGun : Component
{
    public const string SUPER_GUN_NAME = "SuperGun";

    private QZ_NerraScene.PuzzleDir direction;

    /// <summary>Points to the left as long as the gun is not turned.</summary>
    public required Image gunImage;

    public required Animator shootAnimator;

    /// <summary>None when no more can be lent.</summary>
    public static QZ_GameSuperGun? CreateSuperGun(Vector3 position)
    {
        var main = QZ_GameMain.Instance!;
        if (main.LoadObject(SUPER_GUN_NAME) is not { } gun)
            return null;
        gun.SetParent(main.ShadowLayer);
        QZ_NerraShadowHelper.SetPuzzleShadowLayer(gun);
        gun.WorldPosition = position;
        var view = gun.Get<QZ_GameSuperGun>()!;
        // As the item has stood there.
        view.Face(QZ_NerraScene.PuzzleDir.Right);
        return view;
    }

    public void Show() => gunImage.Enabled = true;

    public void Hide() => gunImage.Enabled = false;

    public void MoveTo(QZ_GameNerraBlock cell, QZ_NerraScene.PuzzleDir shotDirection, TamselFramework.Callback? onComplete)
    {
        Object.WorldPosition = cell.Object.WorldPosition;
        Face(shotDirection);
        onComplete?.Invoke();
    }

    public void Shoot()
    {
        shootAnimator.Play("Idle");
        shootAnimator.Advance(1);
        shootAnimator.Play("Shoot");
    }

    /// <summary>A gun that is not seen leaves it to the effect that hides it.</summary>
    public void PlayWaterShotEffect()
    {
        if (gunImage.Enabled)
            QZ_GameNerraEffect.PlaySuperGunShootEffect(Object, direction);
    }

    /// <summary>Mirrored to the right, so that it never hangs upside down.</summary>
    private void Face(QZ_NerraScene.PuzzleDir to)
    {
        direction = to;
        var isRight = to == QZ_NerraScene.PuzzleDir.Right;
        // As large as the items on the board.
        Object.Scale = QZ_GameMain.Instance!.TopLayer.Child(1).Scale * new Vector3(isRight ? -1 : 1, 1, 1);
        Object.Rotation = new Vector3(0, 0, isRight ? 0 : 90 - (int)to * 90);
    }

    public static SceneObject Template()
    {
        const float length = 0.15f;
        var image = new Image { Sprite = Kit.Art("item-gun"), TakesPointer = false };
        var animator = new Animator
        {
            States = { new Clip("Idle", 1, loop: true), new Clip("Shoot", length).X("Gun", (0, 0), (0.04f, 20), (length, 0)).At(0, "Shot") },
            Transitions = { new Transition("Shoot", "Idle") },
        };
        var gun = new QZ_GameSuperGun { gunImage = image, shootAnimator = animator };
        animator.Events["Shot"] = gun.PlayWaterShotEffect;
        return new SceneObject
        {
            Components = { gun, animator },
            // The picture points to the right.
            Children =
            {
                new SceneObject("Gun") { Children = { new SceneObject("Picture") { Size = new(112), Scale = new(-1, 1, 1), Components = { image } } } },
            },
        };
    }
}
