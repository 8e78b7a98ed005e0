/// <summary>A plain loading overlay whose two halves slide shut. The game itself uses the curtain, <see cref="VZ_UILoadingProgress"/>.</summary>
public sealed partial class VZ_LoadingSceneProgress : Component
{
    private const string In = "in", Out = "out";
    private const float DotInterval = 0.4f;

    private static readonly string[] captions = ["Loading.", "Loading..", "Loading..."];
    private static readonly PerHost<VZ_LoadingSceneProgress?> instance = new();

    private float shownFor;

    public static VZ_LoadingSceneProgress? Instance => instance.Value;

    public required SceneObject root { get; init; }
    public required Text loading { get; init; }

    /// <summary>What turns while the overlay is closed.</summary>
    public required SceneObject progress { get; init; }
    public required Animator animator { get; init; }

    /// <summary>The screen is covered.</summary>
    public bool InComplete { get; private set; }

    /// <summary>The screen is free again.</summary>
    public bool OutComplete { get; private set; } = true;

    /// <summary>Covers the screen.</summary>
    public void OpenProgress()
    {
        root.Active = true;
        animator.SetBool(Out, false);
        animator.SetBool(In, true);
    }

    /// <summary>Frees the screen.</summary>
    public void CloseProgress()
    {
        animator.SetBool(In, false);
        animator.SetBool(Out, root.Active);
    }

    protected override void HandleCreated()
    {
        instance.Value = this;
        Host.Current.Scenes.Keep(Object);
        animator.Events[nameof(InComplete)] = () => (InComplete, OutComplete) = (true, false);
        animator.Events[nameof(OutComplete)] = Reset;
    }

    protected override void HandleFrame()
    {
        if (!root.Active)
            return;
        loading.Value = captions[(int)(shownFor / DotInterval) % captions.Length];
        shownFor += Time.Delta;
    }

    private void Reset()
    {
        (InComplete, OutComplete, shownFor) = (false, true, 0);
        root.Active = false;
    }
}
