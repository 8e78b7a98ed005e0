/*
 * Builds the booth at the top of the lottery's content: clouds, balloons, stall, sign, fox and the
 * one prize. The order of the children is the order of drawing, so the later clouds lie in front
 * of the stall's foot. The top object stays at the middle of the content, which is why InContent
 * also holds for the parts inside it.
 */
using static LotteryArt;

public sealed partial class LotteryPrizeView
{
    /// <param name="counterClicked">For a tap on the count of stubs while they are too few.</param>
    public static SceneObject Template(Action counterClicked)
    {
        var prize = LotteryPrizeItem.Template(counterClicked);
        var fox = Kit.Decor("host-fox-happy", 0.58f).InContent(300, 674);
        // The place in prizeItems is the id of the prize: the null fills id 0, and the item built
        // above shows prize 1.
        return new SceneObject("Booth")
        {
            Components = { new LotteryPrizeView { prizeItems = [null, prize.Get<LotteryPrizeItem>()] } },
            Children =
            {
                Cloud(540, 1080, 1), Clouds(200, 1040, 0.9f),
                Balloons(3).InContent(104, 450), Balloons(3.4f).Mirrored().InContent(976, 450),
                Kit.Decor("lottery-booth").InContent(540, 530),
                Kit.Decor("lottery-sign").InContent(540, 170),
                Kit.Label(LanguageEnum.UI_Title_Lottery, 88, 540).Tinted(Kit.Pale).InContent(540, 188),
                Kit.Decor("glow", 1.7f).Tinted(Color.White.WithAlpha(0.6f)).InContent(550, 640),
                fox.Bobs(3, 2.6f).Swings(1, 3.4f),
                prize,
                Clouds(350, 1118, 0.7f), Cloud(540, 1146, 0.9f), Clouds(170, 1122, 0.9f),
                Kit.Decor("lottery-signpost", 0.85f).InContent(540, 1190).Bobs(5, 1.2f),
            },
        };
    }

    /// <summary>
    /// With Clouds, an x of 200 puts the second cloud at 1080 - 200 = 880.
    /// </summary>
    private static SceneObject Cloud(float x, float y, float scale) => Kit.Decor("lottery-cloud", scale).InContent(x, y);

    /// <summary>One on the left, and its mirror image on the right.</summary>
    private static SceneObject[] Clouds(float x, float y, float scale) => [Cloud(x, y, scale), Cloud(ContentSize.X - x, y, scale).Mirrored()];

    /// <summary>They sway about a point below their strings.</summary>
    private static SceneObject Balloons(float seconds) => Kit.Group("Balloons", Kit.Decor("lottery-balloons", 0.9f).At(0, 150)).Swings(4, seconds);
}
