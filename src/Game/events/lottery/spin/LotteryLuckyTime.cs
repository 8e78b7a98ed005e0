/// <summary>The banner between two spins of a series.</summary>
public sealed partial class LotteryLuckyTime : Component
{
    private Action? onClose;

    public required Image imgCount { get; init; }

    /// <summary>The digits, from 1.</summary>
    public required Sprite?[] numbers { get; init; }

    // Shown from the second banner on.
    public required SceneObject multiSign { get; init; }
    public required SceneObject labelCount { get; init; }

    /// <summary>The clover and the words, which stand in the middle while there is no count beside them.</summary>
    public required SceneObject words { get; init; }

    public required Animator animator { get; init; }

    /// <param name="count">Which banner of its series this is, from 1.</param>
    public void InitView(int count, Action closeAction)
    {
        onClose = closeAction;
        multiSign.Active = labelCount.Active = count > 1;
        words.At(count > 1 ? 0 : WordsAlone, 0);
        imgCount.Sprite = numbers[count - 1];
        animator.Speed = SpinPace.At(count);
    }

    public void OnAnimationEnd()
    {
        Object.Destroy();
        onClose?.Invoke();
    }

    protected override void HandleStarted() => LotterySound.Play(SFXName.LuckyTime);
}
