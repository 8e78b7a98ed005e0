/// <summary>Takes every touch, and shows nothing.</summary>
public sealed class VZ_TutorialInvisibleMask : TutorialPanel<TutorialInvisibleMaskHide>
{
    public const string Panel = "XQ_TutorialInvisibleMask";

    public static SceneObject Template() => Kit.Backdrop().Add(new VZ_TutorialInvisibleMask()).Object;
}
