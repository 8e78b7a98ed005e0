/// <summary>The paw that shows where to tap. Its first child is what gets placed.</summary>
public sealed class VZ_TutorialFinger : TutorialPanel<TutorialFingerHide>
{
    public const string Panel = "XQ_T_Arrow2";

    private static readonly Vector3 besideCell = new(30, 15, 0);

    /// <summary>From the middle of a cell or a button to where the finger comes down, so that the item there stays in sight.</summary>
    private static readonly Vector3 lowerRight = new(35, -35, 0);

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

    /// <summary>Taps the cell that stands there in the world.</summary>
    public void PointAtCell(Vector3 place) => Point(place, besideCell);

    public void PointAtButton(Vector3 place) => Point(place, Vector3.Zero);

    private void Point(Vector3 place, Vector3 offset)
    {
        Object.Child(0).WorldPosition = place with { Z = 0 };
        Object.Child(0).Position += offset;
        Tip.Position = lowerRight - offset;
        Object.Active = true;
    }
}
