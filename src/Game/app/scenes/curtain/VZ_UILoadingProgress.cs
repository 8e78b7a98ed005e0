using TamselFramework;

/// <summary>
/// The curtain between two scenes: a round hole that closes and opens, and a random figure on the stage before it. It survives
/// scenes, and takes the pointer as long as any of it shows.
/// </summary>
public sealed partial class VZ_UILoadingProgress : RuntimeSingleton<VZ_UILoadingProgress>
{
    public const string In = "in", Idle = "idle", Out = "out";

    private const int FullRadius = 1500, ClosedBelow = 2, OpenFrom = 1470;
    private const float ImageToRadius = 2.6f;

    private Skeleton? currentSpain;
    private bool startLoading, outLoading;
    private float timer;
    private Routine? delay;

    public required SceneObject root { get; init; }

    /// <summary>Its radius is the state of the curtain; all else follows it.</summary>
    public required RoundHole canvasRenderer { get; init; }

    /// <summary>What surrounds the hole, and is sized with it.</summary>
    public required SceneObject image { get; init; }

    /// <summary>The figures, each with the clips "in", "idle" and "out" and a skin for each language.</summary>
    public required List<Skeleton> Spains { get; init; }

    /// <summary>The part of the full radius over time. They must reach 0 and 1, since the radius ends each motion.</summary>
    public required Curve InCurve { get; init; }
    public required Curve OutCurve { get; init; }

    /// <summary>The screen is covered.</summary>
    public bool InComplete { get; private set; }

    /// <summary>False from the moment the curtain is closed until it is open again; so it is still true while it closes.</summary>
    public bool OutComplete { get; private set; } = true;

    /// <summary>Closes the curtain.</summary>
    public void OpenProgress()
    {
        Reset();
        (startLoading, outLoading, timer) = (true, false, 0);
        root.Active = true;
        After(VZ_OsgarGlobals.Instance.LoadingSkeletalInDelay, ShowFigure);
    }

    /// <summary>Opens the curtain.</summary>
    public void CloseProgress()
    {
        currentSpain?.Play(Out);
        After(VZ_OsgarGlobals.Instance.LoadingSkeletalOutDelay, () => outLoading = true);
    }

    protected override void HandleCreated()
    {
        base.HandleCreated();
        Host.Current.Scenes.Keep(Object);
    }

    protected override void HandleFrame()
    {
        if (!startLoading && !outLoading)
            return;
        timer += Time.Delta;
        var radius = canvasRenderer.Radius;
        if (startLoading && radius < ClosedBelow)
            FinishClosing();
        else if (startLoading)
            SetRadius(MathF.Min(radius, RadiusAt(InCurve))); // A curtain that was only half open closes from there.
        else if (radius >= OpenFrom)
            FinishOpening();
        else
            SetRadius(RadiusAt(OutCurve));
    }

    private void Reset()
    {
        (InComplete, OutComplete) = (false, true);
        currentSpain = Spains[Host.Current.Random.Range(0, Spains.Count)];
        currentSpain.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
        foreach (var figure in Spains)
            figure.Object.Active = false;
    }

    private void ShowFigure()
    {
        currentSpain!.Object.Active = true;
        currentSpain.Play(In);
        currentSpain.Queue(Idle, loop: true);
    }

    private void FinishClosing()
    {
        (startLoading, timer, InComplete, OutComplete) = (false, 0, true, false);
        SetRadius(0);
    }

    private void FinishOpening()
    {
        (outLoading, timer) = (false, 0);
        SetRadius(FullRadius);
        Reset();
        root.Active = false;
    }

    /// <summary>One delay at a time: closing drops an opening that has not begun.</summary>
    private void After(float seconds, Callback action)
    {
        StopRoutine(delay);
        delay = EngineTimer.Start(this, seconds, action);
    }

    private int RadiusAt(Curve curve) => (int)(curve.At(timer) * FullRadius);

    private void SetRadius(float radius)
    {
        canvasRenderer.Radius = radius;
        image.Size = new Vector2(radius * ImageToRadius);
    }
}
