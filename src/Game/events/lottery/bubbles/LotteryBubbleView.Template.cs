/*
 * Builds the bubble screen's scene objects: the view with its anchors, the running and the stopped
 * machine, and the burst of a popped bubble. Template wires them into one LotteryBubbleView, which
 * later fills the anchors and switches between the machines. Pop is handed over as a builder, so
 * that each popped bubble gets a burst of its own.
 */
using static LotteryArt;

public sealed partial class LotteryBubbleView
{
    /// <summary>
    /// There must be as many places as LotteryBubbles.Positions, since the view asks the board for
    /// a bubble at each anchor.
    /// </summary>
    private static readonly (float X, float Y)[] places = [(146, 1590), (280, 1380), (540, 1420), (800, 1380), (934, 1604)];

    public static SceneObject Template()
    {
        SceneObject[] anchors = [.. places.Select(place => new SceneObject("Place").InContent(place.X, place.Y))];
        // Ids and positions count from 1, hence the null at entry 0. Ids 1 to 5 get the stub
        // bubble and id 6 the mystery one.
        var view = new LotteryBubbleView
        {
            bubbleItems = [null, .. Enumerable.Repeat(LotteryBubbleItem.WithStub, LotteryBubbles.Positions), LotteryBubbleItem.Mystery],
            positions = [null, .. anchors],
            popEffect = Pop,
            awakeNode = Awake(),
            asleepNode = Asleep(),
        };
        return new SceneObject("Bubbles") { Components = { view }, Children = { view.awakeNode, view.asleepNode, anchors } };
    }

    /// <summary>The machine rocks and blows a small bubble each second.</summary>
    private static SceneObject Awake()
    {
        var awake = Kit.Group("Awake", Machine("lottery-bubble-machine").Swings(2, 2));
        float[] drifts = [70, -50, 10];
        for (var i = 0; i < drifts.Length; i++)
        {
            // Each bubble has its own second of the three-second loop: for i = 1 it rises from 1 s
            // to 2 s, drifts by -50 and ends at scale 0.
            var (start, end) = (i, i + 1f);
            var rise = new Clip("rise", drifts.Length, loop: true)
                .Y("", (start, 0), (end, 170))
                .X("", (start, 0), (end, drifts[i]))
                .Scale("", (start, 0), (start + 0.15f, 0.8f), (start + 0.7f, 0.55f), (end, 0));
            awake.Children.Add(Kit.Decor("lottery-bubble-small").InContent(706, 1590).Plays(rise));
        }
        return awake;
    }

    private static SceneObject Asleep()
    {
        var plaque = Kit.Board("plaque", 660, 120).InContent(540, 1470);
        plaque.Children.Add(Kit.Label(new TextId("UI_Lottery_NoBubbles"), 50, 590).At(0, 4));
        plaque.Plays(new Clip("in", 0.35f).Scale("", (0, 0), (0.22f, 1.08f), (0.35f, 1)));
        return Kit.Group("Asleep", Machine("lottery-bubble-machine-off").Pulses(0.025f, 3.6f), plaque).Hidden();
    }

    /// <summary>It moves about its feet.</summary>
    private static SceneObject Machine(string sprite) => Kit.Group("Machine", Kit.Decor(sprite, 0.92f).At(16, 174)).InContent(540, 1920);

    private static SceneObject Pop()
    {
        const float Length = 0.5f;
        var pop = Kit.Group("Pop", Kit.Decor("ring", 1.7f));
        var clip = new Clip("pop", Length).Scale("ring", (0, 1), (Length, 1.6f)).Fade("ring", (0, 1), (Length, 0)).At(Length, "End");
        for (var i = 0; i < 6; i++)
        {
            // The drops stand 60 degrees apart, and SinCos gives the sine first: for i = 1 the
            // drop starts near (35, 61). The clip addresses each by its name, so the names must
            // differ.
            var (drop, (sin, cos)) = ($"Drop{i}", MathF.SinCos(i * MathF.Tau / 6));
            pop.Children.Add(Kit.Decor("lottery-bubble-small").Named(drop).At(cos * 70, sin * 70));
            clip.X(drop, (0, 0), (Length, cos * 120)).Y(drop, (0, 0), (Length, sin * 120)).Scale(drop, (0, 1), (Length * 0.6f, 0.8f), (Length, 0));
        }
        pop.Components.Add(new ClipPlayer { Clips = { clip }, Events = { ["End"] = pop.Destroy } });
        return pop;
    }
}
