/// <summary>Sits on the animation of the prize and tells the view when it is over.</summary>
public sealed class VZ_UILevelPassAnim : Component
{
    public VZ_UILevelPassView? Parent { get; set; }

    public void OnAnimOver() => Parent?.OnAnimOver();
}
