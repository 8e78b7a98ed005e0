/// <summary>The paw that shows where to tap. Its first child is what gets placed.</summary>
public sealed class VZ_TutorialFinger : TutorialPanel<TutorialFingerHide>
{
    public const string Panel = "XQ_T_Arrow2";

    private static readonly Vector3 besideCell = new(30, 15, 0);

    /// <summary>Where the finger comes down.</summary>
    public SceneObject Tip => Object.Child(0).Child(0);

    public static SceneObject Template() => new()
    {
        Stretch = 0,
        Components = { new VZ_TutorialFinger() },
        Children =
        {
            Kit.Group("Place", TutorialPaw.Template()).Plays(new Clip("in", 0.25f).Scale("", (0, 0.4f), (0.16f, 1.08f), (0.25f, 1))),
        },
    };

    /// <summary>Taps the middle of the cell that stands there in the world.</summary>
    public void PointAtCell(Vector3 place) => Point(place, besideCell, -besideCell);

    /// <summary>Taps the lower right of a button, which leaves its icon in sight.</summary>
    public void PointAtButton(Vector3 place) => Point(place, Vector3.Zero, new(35, -35, 0));

    private void Point(Vector3 place, Vector3 offset, Vector3 tip)
    {
        Object.Child(0).WorldPosition = place with { Z = 0 };
        Object.Child(0).Position += offset;
        Tip.Position = tip;
        Object.Active = true;
    }
}
