using System.Collections;

/// <summary>One slot of the ring.</summary>
public sealed partial class LotterySpinItem : Component
{
    public required Image itemIcon { get; init; }
    public required SceneObject highlightNode { get; init; }
    public required SceneObject chosenEffect { get; init; }
    public required Text TxtItemName { get; init; }
    public required Text TxtItemCount { get; init; }

    // What follows a stop, in seconds at the pace of a first spin: the frame flashes, and a copy of the icon rises and fades.

    public float effectStayTime { get; init; } = 0.9f;
    public float iconFadeDelay { get; init; } = 0.7f;
    public float iconFadeDuration { get; init; } = 1;
    public float iconFadeScale { get; init; } = 1.2f;
    public float iconMoveUpDistance { get; init; } = 80;
    public float resetDelay { get; init; } = 0.7f;
    public float completeDelay { get; init; } = 0.55f;

    /// <summary>Its light shines over its neighbours.</summary>
    public void Highlight()
    {
        highlightNode.Active = true;
        Object.SetAsLast();
    }

    public void Unhighlight() => highlightNode.Active = false;

    /// <param name="name">A text id, or the name itself.</param>
    public void InitView(string? name, int count)
    {
        TxtItemName.Value = string.IsNullOrEmpty(name) ? "" : TranslateManager.Instance.Translate(name);
        TxtItemCount.Value = $"x{count}";
    }

    /// <param name="luckyTimeCount">Which stop of its series this is, from 1.</param>
    public void ShowEffect(Action onEffectComplete, int luckyTimeCount) => StartRoutine(Celebrate(onEffectComplete, SpinPace.At(luckyTimeCount)));

    private IEnumerator Celebrate(Action done, float pace)
    {
        chosenEffect.Active = true;
        yield return Wait.Seconds(iconFadeDelay / pace);

        var copy = RaiseIcon(iconFadeDuration / pace);
        Host.Current.Tweens.Sequence().AppendPause(resetDelay / pace).Append(copy.Destroy).AppendPause(completeDelay / pace).Append(done).LinkTo(Object);

        yield return Wait.Seconds(MathF.Max(effectStayTime - iconFadeDelay, 0) / pace);
        chosenEffect.Active = false;
    }

    private SceneObject RaiseIcon(float seconds)
    {
        var icon = itemIcon.Object;
        var image = new Image { Sprite = itemIcon.Sprite, TakesPointer = false };
        var copy = new SceneObject("Rising") { Position = icon.Position, Size = icon.Size, Components = { image } };
        icon.Parent!.Children.Add(copy);
        image.FadeTo(0, seconds).Ease(Ease.OutQuad);
        copy.ScaleTo(iconFadeScale, seconds).Ease(Ease.OutQuad);
        copy.LocalMoveYTo(icon.Position.Y + iconMoveUpDistance, seconds).Ease(Ease.OutQuad);
        return copy;
    }
}
