/// <summary>One rung of the ladder.</summary>
public sealed partial class QZ_LevelRushReward : Component
{
    public required QZ_LevelRushSprites sprites { get; init; }
    public required Image highlight { get; init; }
    public required Image titleIcon { get; init; }
    public required Image icon { get; init; }
    public required Text countTxt { get; init; }
    public required SceneObject arrowNormal { get; init; }
    public required SceneObject arrowHighlight { get; init; }
    /// <summary>
    /// Holds both icon and count, so they bounce as one.
    /// </summary>
    public required SceneObject rewardTrans { get; init; }

    /// <summary>How full the track is when this rung is reached.</summary>
    public required float progress { get; init; }

    /// <summary>In the world; the marker stops at its height.</summary>
    public Vector3 FocusPosition => highlight.Object.WorldPosition;

    /// <summary>
    /// Rush levels count from 1 and the sprite lists from 0, so level 5 takes the medal at index 4,
    /// and level 0 gets none. The icon index is used as it is.
    /// </summary>
    public void InitInfo(int rushLevel, int iconIndex, int count)
    {
        titleIcon.Sprite = sprites.GetTitleSprite(rushLevel - 1);
        icon.Sprite = sprites.GetSprite(iconIndex);
        countTxt.Value = RushTexts.Count(count);
    }

    public void Highlight() => Light(true);

    public void UnHighlight() => Light(false);

    public void PlayTitleAnimation() => Bounce(titleIcon.Object);

    public void PlayRewardAnimation() => Bounce(rewardTrans);

    /// <summary>
    /// The frame is a child of the highlight, so it comes and goes with it. The two arrows swap, so
    /// exactly one is active.
    /// </summary>
    private void Light(bool isLit) => (highlight.Object.Active, arrowHighlight.Active, arrowNormal.Active) = (isLit, isLit, !isLit);

    private static void Bounce(SceneObject part)
    {
        // The scale at the start is also where the sequence ends, so the part must be at rest when
        // this is called. From scale 1 it goes to 1.25, 0.9 and back to 1 in 0.3 seconds.
        var scale = part.Scale;
        Host.Current.Tweens.Sequence()
            .Append(part.ScaleTo(scale * 1.25f, 0.1f))
            .Append(part.ScaleTo(scale * 0.9f, 0.15f))
            .Append(part.ScaleTo(scale, 0.05f));
    }
}
