/*
 * Builds the two kinds of bubble, one with a golden stub and one with a mystery picture, around
 * the same body, animation and click handler.
 */
using static LotteryArt;

public sealed partial class LotteryBubbleItem
{
    private const float SlowestBob = 3;

    public static SceneObject WithStub() => Template(StubInBubble());

    public static SceneObject Mystery() => Template(Kit.Decor("lottery-bubble-mystery"));

    private static SceneObject Template(SceneObject look)
    {
        // Width and height change in opposite directions, 1.03 against 0.97, so the bubble wobbles
        // without seeming to grow. The video icon lies outside "Look" and only bobs.
        var bob = new Clip("bob", SlowestBob, loop: true)
            .Y("Body", Wave(SlowestBob, -10, 10))
            .ScaleX("Look", Wave(SlowestBob, 1.03f, 0.97f))
            .ScaleY("Look", Wave(SlowestBob, 0.97f, 1.03f));
        var item = new LotteryBubbleItem { bobbing = new Animator { States = { bob } } };
        var body = new SceneObject("Body")
        {
            Size = new(220, 220),
            Components = { new Image() },
            Children = { look.Named("Look"), Kit.Decor("icon-video", 0.62f).At(74, -78) },
        };
        return new SceneObject("Bubble") { Components = { item, item.bobbing }, Children = { Kit.Press(body, item.OnBubbleClicked).WithoutClick() } };
    }
}
