public static class AnimatorUtility
{
    /// <summary>Seconds of a clip by name; 0 when it or the animator is missing.</summary>
    public static float GetClipLength(Animator? animator, string? name) =>
        animator?.States.FirstOrDefault(clip => clip.Name == name)?.Length ?? 0;
}
