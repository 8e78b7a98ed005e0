/// <summary>Plays states of animators that may be missing.</summary>
public static class MethodWrapper
{
    public static void AnimatorPlay(SceneObject? go, string name) => AnimatorPlayDirectly(go?.Get<Animator>(), name);

    /// <param name="layer">There is only one.</param>
    /// <param name="normalizedTime">The part of the state that is skipped.</param>
    public static void AnimatorPlay(SceneObject? go, string name, int layer, float normalizedTime)
    {
        if (go?.Get<Animator>() is not { } animator)
            return;
        animator.Play(name);
        animator.Advance(normalizedTime * animator.Length(name));
    }

    public static void AnimatorPlayDirectly(Animator? animator, string name) => animator?.Play(name);
}
