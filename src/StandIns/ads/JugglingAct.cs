namespace StandIns;

/// <summary>The fox who juggles on a rolling globe, on his stage and before his guests. Each pose follows from the time alone.</summary>
public sealed partial class JugglingAct : Component
{
    private const float CurtainShut = 414, CurtainOpen = 130, CurtainSeconds = 0.7f;

    // A ball flies high from the left paw to the right, and is passed back low.
    private const float FlightSeconds = 0.9f, PassSeconds = 0.3f, RoundSeconds = FlightSeconds + PassSeconds;
    private const float PawX = 160, FlightHeight = 340, PassSag = 120, ArmDip = 15;

    private const float GlobeRadius = 100, GlobeRolls = 20, RollSeconds = 2.4f;
    private const float HopHeight = 42, HopSeconds = 0.32f;

    private float time;
    private float? openedAt, cheeredAt;

    public void OpenCurtain() => openedAt = time;

    public void Cheer()
    {
        cheeredAt = time;
        backcloth.Children.Add(Celebration.Sparkles(44, 380));
    }

    protected override void HandleCreated() => Pose();

    protected override void HandleFrame()
    {
        time += Time.Delta;
        Pose();
    }

    private void Pose()
    {
        var open = Ease.InOutCubic.At(Math.Clamp((time - openedAt) / CurtainSeconds ?? 0, 0, 1));
        foreach (var curtain in curtains)
            curtain.Size = curtain.Size with { X = float.Lerp(CurtainShut, CurtainOpen, open) };
        rays.Angle = -9 * time;
        for (var i = 0; i < stars.Length; i++)
            stars[i].Scale = new Vector3(0.85f + 0.3f * Wave(1.3f, i * 0.37f));
        Balance();
        Juggle();
        Applaud();
    }

    private void Balance()
    {
        var roll = GlobeRolls * Wave(RollSeconds);
        performer.At(roll, 0);
        globe.Angle = -float.RadiansToDegrees(roll / GlobeRadius);
        fox.Angle = roll * 0.18f;
        tail.Angle = -40 + 12 * Wave(0.6f);
    }

    private void Juggle()
    {
        var beat = RoundSeconds / balls.Length;
        for (var i = 0; i < balls.Length; i++)
        {
            var at = (time + i * beat) % RoundSeconds;
            var (part, from, height) = at < FlightSeconds ? (at / FlightSeconds, -PawX, FlightHeight) : ((at - FlightSeconds) / PassSeconds, PawX, -PassSag);
            // Slow to the side at both ends, so that it goes round the face and not across it.
            balls[i].At(float.Lerp(from, -from, Ease.InOutCubic.At(part)), 4 * height * part * (1 - part)).Turned(-200 * time + 120 * i);
        }
        // The left arm is lowest just before it throws, the right one just after it has caught.
        leftArm.Angle = ArmDip * (1 + Wave(beat, 0.45f)) / 2;
        rightArm.Angle = -ArmDip * (1 + Wave(beat, -0.15f)) / 2;
    }

    private void Applaud()
    {
        for (var i = 0; i < guests.Length; i++)
        {
            var hop = MathF.Max(0, (time - cheeredAt) - i % 3 * 0.05f ?? 0) / HopSeconds % 1;
            guests[i].At(0, 6 * Wave(0.8f, i * 0.3f) + 4 * HopHeight * hop * (1 - hop)).Turned(2 * Wave(1.6f, i * 0.45f));
        }
    }

    /// <summary>Swings between -1 and 1.</summary>
    /// <param name="ahead">In parts of one swing.</param>
    private float Wave(float seconds, float ahead = 0) => MathF.Sin(MathF.Tau * (time / seconds + ahead));
}
