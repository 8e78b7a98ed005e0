public sealed partial class VZ_UITutorialBox
{
    public static SceneObject Template()
    {
        const float smallest = 40;
        var fox = FoxPuppet.Whole(0.72f).WithoutTail();
        var figure = fox.Add(new Skeleton { FirstClip = "talk", FadesWithGroup = true, Skins = { ["EN"] = [], ["ID"] = [] }, Clips = { Talk() } });
        var stage = new SceneObject("Stage") { Size = new(996, 320), Components = { new ClipArea() }, Children = { fox.At(-354, -180) } }.At(0, 18);
        // Only the trigger bChar leads to the hop, and the way back has no condition, so one
        // trigger gives one hop.
        var hop = stage.Add(new Animator
        {
            States = { new Clip("rest", 0), new Clip("hop", 0.4f).Y("Fox", (0, 0), (0.18f, 18), (0.4f, 0)) },
            Transitions = { new("rest", "hop") { When = "bChar" }, new("hop", "rest") },
        });

        var words = Kit.Words("", FontSize, 570, 230).At(144, 7);
        // A share of the font size: 40 / 70 is about 0.57, and UpdateText sets that same FontSize.
        words.Text.ShrinkTo = smallest / FontSize;
        var next = Kit.Decor("lesson-next").At(462, -112).Plays(new Clip("bob", 0.7f, loop: true).Y("", (0, 6), (0.35f, -6), (0.7f, 6)));
        // From here on HandleFrame decides this, by whether the invisible button exists.
        next.Active = false;
        // A little above its place, so that it hides the top panel or the counter whole.
        var board = Kit.Board("lesson-board", 1056, 360).At(0, 16);
        board.Children.Add([stage, Kit.Board("lesson-bubble", 720, 270).At(128, 5), words, next]);
        // Starts out of sight, so that the first ShowBox slides it in. ShowBox needs the
        // CanvasGroup when it hides the box.
        var dialog = new SceneObject("Dialog") { Components = { new CanvasGroup() }, Children = { board } }.At(0, OutOfSight);

        // The curve overshoots: on the way from -1500 to 0, the factor 1.012 puts the box 18 above
        // its goal before it settles.
        var box = new VZ_UITutorialBox
        {
            Character = figure, anim = hop, DialogObj = dialog, normalText = words.Text, NextMark = next,
            InTime = 0.3f, moveCurve = new() { (0, 0), (0.45f, 0.88f), (0.75f, 1.012f), (1, 1) },
        };
        // Raised a quarter of a second into the talk clip; CharAnimation then sets bChar, and the
        // fox hops.
        figure.Events["arrived"] = box.CharAnimation;
        return new SceneObject { Stretch = 0, Components = { box }, Children = { dialog } };
    }

    /// <summary>His mouth opens and shuts six times a second.</summary>
    private static Clip Talk()
    {
        const float length = 1.25f, beat = 1 / 12f;
        var mouths = Enumerable.Range(0, (int)(length / beat)).Select(i => (i * beat, Kit.Art(i % 2 == 0 ? "fox-mouth-open" : "fox-mouth-shut")));
        return new Clip("talk", length).Picture("Mouth", [.. mouths]).Turn("Head", (0, 0), (0.4f, 3), (0.8f, -3), (length, 0)).At(0.25f, "arrived");
    }
}
