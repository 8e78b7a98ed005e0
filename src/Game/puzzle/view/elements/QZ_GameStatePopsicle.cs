/*
 * Shows one popsicle across a group of cells and plays its collection. AdjustTransform centres,
 * turns and sizes it from its blocks, and must follow Reset, which sets the scales back to one.
 * Pop either leaves it, ends it at once or starts Collect, which turns it upright, lets it wobble
 * and sends it to the target's icon.
 */
using TamselFramework;

/// <summary>A popsicle that lies under the ice of several cells. Found, it rises, wobbles and flies to its icon.</summary>
public sealed class QZ_GameStatePopsicle : QZ_GameNerraState
{
    private const string Turn = "binggun_zhuan", Wobble = "binggun_idle";
    private const float TurnTime = 0.5f, FlightScaleTime = 1.5f;

    /// <summary>It lies across, and turns upright when it is found.</summary>
    private bool _shouldRotate;

    public required ClipPlayer PopsicleAni;

    /// <summary>Over tiles and ice, it tells where the popsicle lies.</summary>
    public required SceneObject Outline;

    /// <summary>The size at the end of the flight.</summary>
    public Vector3 finalScale = new(0.5f, 0.5f, 1);

    public Vector3 PositionOffset;
    /// <summary>
    /// A factor despite its name: it multiplies the size, while PositionOffset is added to the
    /// centre.
    /// </summary>
    public float ScaleOffset = 0.95f;

    public override void Reset(int life)
    {
        PopsicleAni.Rewind();
        Outline.Active = true;
        Object.Scale = image!.Object.Scale = Vector3.One;
    }

    public void AdjustTransform(List<QZ_NerraBlockInstance> blocks)
    {
        // The centre is the mean of the cells' world positions, so the list needs at least one
        // block.
        Object.WorldPosition = blocks.Aggregate(Vector3.Zero, static (sum, block) => sum + block.SceneBlock.Object.WorldPosition) / blocks.Count
            + PositionOffset;
        // Both end cells count: columns 3 to 4 give a width of 2.
        var width = blocks.Max(block => block.Coord.x) - blocks.Min(block => block.Coord.x) + 1;
        var height = blocks.Max(block => block.Coord.y) - blocks.Min(block => block.Coord.y) + 1;
        // A square group counts as lying across.
        _shouldRotate = height <= width;
        Object.WorldRotation = new Vector3(0, 0, _shouldRotate ? -90 : 0);
        // The longer side decides: 2 by 4 cells give 4 * 0.5 * 0.95 = 1.9.
        var scale = Math.Max(width, height) * 0.5f * ScaleOffset;
        image!.Object.Scale = new Vector3(scale, scale, 1);
    }

    public override void Pop(int param, Callback? popFinish)
    {
        // Above zero the popsicle stays as it is, and popFinish is not called.
        if (param > 0)
            return;
        Outline.Active = false;
        if (QZ_GameMain.GetTargetPosition(QZ_GameTargetType.FindHidden, out var target))
            DrumoCoroutine.Instance.StartCoroutine(Collect(target, popFinish));
        else
            OnDead();
    }

    private IEnumerator<DrumoWaitForSeconds?> Collect(Vector3 target, Callback? popFinish)
    {
        var config = QZ_SwitchConfiguration.Instance;
        Object.SetParent(QZ_GameMain.Instance!.GetPopEffLayer("Collect"));
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.CollectPopsicle);
        if (_shouldRotate)
        {
            PopsicleAni.Play(Turn);
            yield return new DrumoWaitForSeconds(TurnTime);
            // The upright rotation and the rewind follow with no yield between them, so the clip's
            // turn is not added to the object's own.
            Object.WorldRotation = Vector3.Zero;
        }
        PopsicleAni.Rewind();
        PopsicleAni.Play(Wobble);
        // Growth lasts as long as the wait below, so full size is reached as the flight begins.
        image!.Object.ScaleTo(new Vector3(config.PopsicleMaxScale, config.PopsicleMaxScale, 1), config.PopsicleIdleTime);
        yield return new DrumoWaitForSeconds(config.PopsicleIdleTime);

        PopsicleAni.Rewind();
        QZ_GameNerraEffect.PlayNodeDropOutAnimation(target, Object, () =>
        {
            popFinish?.Invoke();
            OnDead();
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.Match3Counter, 0);
        });
        // Shrinks the image while the flight moves its parent object.
        image.Object.ScaleTo(finalScale, FlightScaleTime);
    }
}
