/// <summary>The motions of a <see cref="WheelStage"/>.</summary>
public static class WheelClips
{
    public const float OutTime = 0.5f;

    /// <summary>Events of the spin: the wheel sets off and stops, the large prize comes, and it has been shown long enough.</summary>
    public const string SetsOff = "SetsOff", Stops = "Stops", PrizeComes = "PrizeComes", PrizeSeen = "PrizeSeen";

    private const int Laps = 5;
    private const float StopsAt = VZ_UISpinBase.TurnDelay + VZ_UISpinBase.TurnTime, PrizeAt = 3.9f, SeenAt = 5.1f;

    /// <param name="leaves">The event at the end of the way out.</param>
    public static Animator Animator(string leaves) => new()
    {
        States =
        {
            In(),
            new Clip("Idle", 1, loop: true),
            Out().At(OutTime, leaves),
            new Clip("Gone", 0).Fade("Stage", (0, 0)).At(0, nameof(VZ_UISpinBase.OnFinishQuit)),
        },
        Bools = { "Hide" },
        Transitions =
        {
            new Transition(null, "Gone") { When = "Hide2" },
            new Transition(null, "Out") { When = "Hide" },
            new Transition("In", "Spin") { When = "Appear" },
            new Transition("Idle", "Spin") { When = "Appear" },
            new Transition("In", "Idle"),
        },
    };

    /// <summary>
    /// The laps of one spin, clockwise. The code turns the face by <paramref name="offset"/> at an even speed; the laps make up for that,
    /// so that both together gather speed, run out and swing back a little. The pointer flicks at each peg that passes.
    /// </summary>
    public static Clip Spin(float offset, int slots)
    {
        const float step = 1 / 60f, flick = 20, springsBack = 260, pegWidth = 7;
        var wedge = 360f / slots;
        List<(float, float)> laps = [], pointer = [];
        var (lastPeg, bent) = (0, 0f);
        for (var frame = 0; frame * step < PrizeAt; frame++)
        {
            var time = frame * step;
            var travelled = Travelled(time, Laps * 360 - offset);
            laps.Add((time, -travelled - offset * Math.Clamp((time - VZ_UISpinBase.TurnDelay) / VZ_UISpinBase.TurnTime, 0, 1)));

            var (peg, toNextPeg) = ((int)(travelled / wedge + 0.5f), wedge - (travelled + wedge / 2) % wedge);
            var pushed = peg != lastPeg ? flick : flick * MathF.Max(0, 1 - toNextPeg / pegWidth);
            (lastPeg, bent) = (peg, MathF.Max(pushed, bent - springsBack * step));
            pointer.Add((time, bent));
        }

        return new Clip("Spin", SeenAt)
            .Turn("Laps", [.. laps])
            .Turn("Pointer", [.. pointer])
            .Scale("Wheel", (0, 1), (0.12f, 0.97f), (0.4f, 1.02f), (0.9f, 1), (StopsAt, 1), (StopsAt + 0.12f, 1.035f), (StopsAt + 0.32f, 1))
            .Picture("Fox", (0, Kit.Art("wheel-hub-smile")), (1, Kit.Art("wheel-hub-dizzy")), (StopsAt, Kit.Art("wheel-hub-smile")))
            .Turn("Hub", (0, 0), (1, 0), (1.25f, 12), (1.65f, -12), (2.05f, 12), (2.5f, -12), (3, 9), (StopsAt, 0))
            .Scale("Hub", (0, 1), (StopsAt, 1), (StopsAt + 0.12f, 1.16f), (StopsAt + 0.32f, 1))
            .At(0, SetsOff)
            .At(StopsAt, Stops)
            .At(StopsAt, nameof(VZ_UISpinBase.ShowRewardSpinSound))
            .At(PrizeAt, PrizeComes)
            .At(PrizeAt, nameof(VZ_UISpinBase.ShowRewardSound))
            .At(SeenAt, nameof(VZ_UISpinBase.HideReward))
            .At(SeenAt, nameof(VZ_UISpinBase.HideRewardSound))
            .At(SeenAt, PrizeSeen);
    }

    /// <summary>The lamps at rest, in a spin, and when it has stopped. Lamp i is the child "Bulb" + i.</summary>
    public static ClipPlayer Bulbs(int count)
    {
        const float chaseStep = 0.07f;
        float[] trail = [1, 0, 0.25f, 0.7f];
        Clip rest = new("Rest", 1, loop: true), chase = new("Chase", 4 * chaseStep, loop: true), cheer = new("Cheer", 0.2f, loop: true);
        for (var i = 0; i < count; i++)
        {
            var (bulb, even) = ($"Bulb{i}", i % 2);
            rest.Fade(bulb, (0, even), (0.4f, even), (0.5f, 1 - even), (0.9f, 1 - even), (1, even));
            chase.Fade(bulb, [.. Enumerable.Range(0, 5).Select(beat => (beat * chaseStep, trail[(i - beat + 4) % 4]))]);
            cheer.Fade(bulb, (0, 1), (0.1f, 0.3f), (0.2f, 1));
        }
        return new ClipPlayer { Clips = { rest, chase, cheer } };
    }

    /// <summary>The large prize springs out of the top wedge, and then floats.</summary>
    public static Animator Prize() => new()
    {
        States =
        {
            new Clip("Spring", 0.6f)
                .Fade("Veil", (0, 0), (0.22f, 1))
                .Y("Medal", (0, 230), (0.12f, 260), (0.36f, -14), (0.5f, 0))
                .Scale("Medal", (0, 0.25f), (0.3f, 1.12f), (0.45f, 0.97f), (0.6f, 1))
                .Show("Confetti", (0, false), (0.16f, true))
                .Show("Sparkles", (0, false), (0.3f, true))
                .Scale("Amount", (0, 0), (0.2f, 0), (0.4f, 1.12f), (0.55f, 1)),
            new Clip("Float", 1.2f, loop: true).Scale("Goods", (0, 1), (0.6f, 1.07f), (1.2f, 1)).Turn("Goods", (0, 0), (0.3f, 3), (0.9f, -3), (1.2f, 0)),
        },
        Transitions = { new Transition("Spring", "Float") },
    };

    /// <summary>Degrees that the wheel has gone, of <paramref name="whole"/>.</summary>
    private static float Travelled(float time, float whole)
    {
        const float overshoot = 4, turnsBackAt = 3.35f, swingTime = 0.3f;
        var part = MathF.Min(time / turnsBackAt, 1);
        // Starts and ends at rest, and is fastest after a third of its time.
        var run = 1 - MathF.Pow(1 - part, 3) * (1 + 3 * part);
        return (whole + overshoot) * run - overshoot * Ease.InOutSine.At(Math.Clamp((time - turnsBackAt) / swingTime, 0, 1));
    }

    private static Clip In() => new Clip("In", 0.4f)
        .Fade("Stage", (0, 0), (0.12f, 1))
        .Y("Podium", (0, -620), (0.26f, 16), (0.4f, 0))
        .Y("Sign", (0, 380), (0.26f, -22), (0.4f, 0))
        .Scale("Wheel", (0, 0.3f), (0.28f, 1.05f), (0.4f, 1))
        .Turn("Laps", (0, 50), (0.3f, -3), (0.4f, 0))
        .Fade("Controls", (0, 0), (0.25f, 0), (0.4f, 1))
        .At(0.4f, nameof(VZ_UISpinAds.OnPanMoveIn));

    private static Clip Out() => new Clip("Out", OutTime)
        .Fade("Stage", (0, 1), (0.22f, 1), (0.45f, 0))
        .Y("Podium", (0, 0), (0.1f, 14), (0.45f, -700))
        .Y("Sign", (0, 0), (0.1f, -16), (0.45f, 420))
        .Scale("Wheel", (0, 1), (0.1f, 1.04f), (0.45f, 0.3f))
        .Scale("Trophy", (0, 1), (0.1f, 1.08f), (0.36f, 0))
        .Fade("Controls", (0, 1), (0.15f, 0));
}
