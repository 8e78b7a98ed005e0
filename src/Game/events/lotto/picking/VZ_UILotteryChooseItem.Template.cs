public sealed partial class VZ_UILotteryChooseItem
{
    /// <summary>The six places of a ticket that is 860 wide, the red one last.</summary>
    public static SceneObject Ticket(out VZ_UILotteryChooseItem[] normal, out VZ_UILotteryChooseItem red)
    {
        // Centres step by 124 from -340, so five places lie at -340, -216, -92, 32 and 156. The
        // red one at 326 stands a wider 170 further on. The spacing is fixed, so a larger
        // NumberCount would need new numbers here.
        normal = [.. Enumerable.Range(0, Lottery.Real.LotteryBase.NumberCount).Select(i => Place("lotto-ball-picked", -340 + i * 124))];
        red = Place("lotto-ball-red-picked", 326);
        return Kit.Board("lotto-ticket", 860, 186).Holding([.. normal.Select(place => place.Object), red.Object]);
    }

    /// <summary>
    /// Normal and red places differ only in the art for picked; empty and matched look the same for
    /// both.
    /// </summary>
    private static VZ_UILotteryChooseItem Place(string picked, float x) =>
        LottoBall.Template("lotto-ball-empty", 1, 42, out var ball, out var digits).At(x, 5).Add(new VZ_UILotteryChooseItem
        {
            _textIndex = digits,
            _pointImage = ball,
            _chooseSprite = Kit.Art(picked),
            _chooseSprite_n = Kit.Art("lotto-ball-empty"),
            _correctSprite = Kit.Art("lotto-ball-match"),
            _chooseMaterial = TextLook.Plain,
            _correctMaterial = TextLook.Plain with { Name = "Match", FaceGrowth = 0.015f },
        });
}
