namespace StandIns;

/// <summary>
/// The intermission: it covers the game and keeps pointer and Escape from it. It uses no tweens, since a change of scenes
/// below it stops them all.
/// </summary>
public sealed partial class Advert : Component
{
    public const string ObjectName = "Advert";
    public const float FadeSeconds = 0.2f;

    private readonly AudioSource tune = new();
    private readonly CanvasGroup fading = new() { Alpha = 0 };
    private readonly JugglingAct act = new();
    private readonly float rewardSeconds;
    private SceneObject countdown = null!, ring = null!, digit = null!, promise = null!;
    private float shown, leaving = 1;
    private int shownDigit;

    private Advert(float rewardSeconds) => this.rewardSeconds = rewardSeconds;

    /// <summary>Lays the stage over everything, with its curtain shut.</summary>
    /// <param name="rewardSeconds">What the ring counts down from; none for an advert without a ring and a cross.</param>
    public static Advert Cover(float? rewardSeconds, Action cross)
    {
        var advert = new Advert(rewardSeconds ?? 0);
        StandInScreen.Canvas.Children.Add(advert.Template(cross));
        advert.countdown.Active = rewardSeconds != null;
        advert.CountDown(1);
        return advert;
    }

    public void Open()
    {
        act.OpenCurtain();
        if (VZ_UserStatusManager.Instance.GetSoundToggle())
            tune.Play();
    }

    /// <param name="left">From 1 down to 0.</param>
    public void CountDown(float left)
    {
        ring.Image.FillAmount = left;
        var seconds = (int)MathF.Ceiling(left * rewardSeconds);
        if (seconds == shownDigit)
            return;
        shownDigit = seconds;
        digit.Text.Value = $"{seconds}";
        promise.Text.Value = new TextId("StandIn_AdReward").Translate(seconds);
        digit.Get<ClipPlayer>()!.Play();
    }

    /// <summary>The reward is earned.</summary>
    public void Cheer()
    {
        countdown.Active = false;
        act.Cheer();
    }

    /// <param name="secondsLeft">Until it is taken away.</param>
    public void FadeOut(float secondsLeft) => leaving = Math.Clamp(secondsLeft / FadeSeconds, 0, 1);

    protected override void HandleEnabled() => Host.Current.Input.HoldBack(this);

    protected override void HandleDisabled() => Host.Current.Input.FreeBack(this);

    protected override void HandleFrame()
    {
        shown = MathF.Min(1, shown + Time.Delta / FadeSeconds);
        fading.Alpha = MathF.Min(shown, leaving);
        if (leaving < 1)
            tune.Volume = leaving;
    }
}
