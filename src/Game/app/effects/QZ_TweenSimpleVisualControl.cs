/// <summary>Starts the tween animations of its object: the first, all, or one after the other.</summary>
public sealed class QZ_TweenSimpleVisualControl : Component
{
    private TweenAnimation[] tweenAnimArr = [];

    public Mode tweenMode { get; init; }

    public enum Mode { Single, Together, Chain }

    public void Play()
    {
        switch (tweenMode)
        {
            case Mode.Single:
                tweenAnimArr.FirstOrDefault()?.Play();
                break;
            case Mode.Together:
                foreach (var animation in tweenAnimArr)
                    animation.Play();
                break;
            case Mode.Chain:
                // With three animations the first starts the second and the second the third. The
                // links are set before the first one plays, and they replace any OnComplete these
                // had; the last one keeps its own.
                for (var i = 1; i < tweenAnimArr.Length; i++)
                    tweenAnimArr[i - 1].OnComplete = tweenAnimArr[i].Play;
                tweenAnimArr.FirstOrDefault()?.Play();
                break;
            default:
                Host.Current.Log.Error("Please check the inspector!", this);
                break;
        }
    }

    /// <summary>
    /// Gathered anew at each enabling. The order of the components decides which is first; until
    /// then Play finds an empty array.
    /// </summary>
    protected override void HandleEnabled() => tweenAnimArr = [.. Object.Components.OfType<TweenAnimation>()];
}
