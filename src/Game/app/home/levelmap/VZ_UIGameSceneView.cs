using TamselFramework;

/// <summary>One page of the level map.</summary>
public sealed partial class VZ_UIGameSceneView : Component
{
    private SceneObject? targetButton;

    /// <summary>Its children are the buttons, in the order of their levels.</summary>
    public required SceneObject parent { get; init; }

    public int GetButtonCount() => parent.ChildCount;

    /// <summary>The button of the level to play next; none when that is not on this page.</summary>
    public SceneObject? GetTargetButton() => targetButton;

    /// <summary>Removes the first buttons at once.</summary>
    public void AutoDeleteButton(int count)
    {
        if (count > GetButtonCount())
        {
            GameDebug.LogError("gamescene,deletebutton more than curbutton");
            return;
        }
        for (; count > 0; count--)
            parent.Child(0).DestroyNow();
    }

    /// <param name="level">That of the first button.</param>
    public void InitScene(int level)
    {
        var next = VZ_UserStatusManager.Instance.GetClearedLevel() + 1;
        foreach (var button in parent.Children)
        {
            button.Get<VZ_UIGameButtonView>()!.Init(level == next ? GameGuanka.Cur : level < next ? GameGuanka.Pass : GameGuanka.No_Pass, level);
            if (level++ == next)
                targetButton = button;
        }
    }
}
