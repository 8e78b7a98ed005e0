/// <summary>Lets buttons and clips change what a figure does.</summary>
public sealed class SkeletalSetAnimation : Component
{
    private string? current;
    private bool loops;

    public required Skeleton target { get; init; }

    public void SetAnimation(string name)
    {
        current = name;
        target.Play(name, loops);
    }

    public void SetAnimationLoop() => SetLoop(true);

    public void SetAnimationNotLoop() => SetLoop(false);

    /// <summary>
    /// Before any animation is named, the flag is only remembered. Later a change plays the current
    /// one again with the new flag, while an unchanged flag leaves it undisturbed.
    /// </summary>
    private void SetLoop(bool loop)
    {
        if (loops == loop)
            return;
        loops = loop;
        if (current != null)
            target.Play(current, loops);
    }
}
