/// <summary>A mask that comes and goes by its animator, with a shield of its own. No lesson uses it.</summary>
public sealed class VZ_UITutorialMask : VZ_BehaviourEx
{
    public required Animator anim { get; init; }

    /// <summary>The shield.</summary>
    public required SceneObject content { get; init; }

    public void ShowMask(bool bShow)
    {
        anim.ResetTrigger(bShow ? "Hide" : "Show");
        anim.SetTrigger(bShow ? "Show" : "Hide");
    }

    public void ShowShield() => content.Active = true;

    public void HideShield() => content.Active = false;
}
