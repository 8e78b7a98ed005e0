/// <summary>What a pick has won. Nothing fills it.</summary>
public sealed class VZ_UILotteryRewardShow : LottoPage
{
    public const string Panel = "LotteryRewardShow";

    public required Item[] _Items { get; init; }
    public required Text _Tips { get; init; }
    /// <summary>
    /// The line about the matches, which stands above _Tips.
    /// </summary>
    public required Text _Content2 { get; init; }

    public static SceneObject Template()
    {
        // Offsets of 170 to either side centre the pair on the plaque.
        Item[] items = [Sample("icon-coins", "x 500", -170), Sample("icon-ticket", "x 1", 170)];
        var matched = Kit.Words(new TextId("UI_Lotto_Matched"), TextSize.Body, 820).At(0, -120);
        var tips = Kit.Words(new TextId("UI_Lotto_NoDraw"), TextSize.Small, 820).At(0, -186);
        // The items kept here are the ones whose objects the plaque holds, so changing an icon or
        // a count changes the page.
        var view = new VZ_UILotteryRewardShow { _Items = items, _Tips = tips.Text, _Content2 = matched.Text };
        return view.Frame(new TextId("UI_Lottery_Won"), 920,
            Kit.Board("plaque", 840, 380).At(0, 140).Holding([.. items.Select(item => item.Object)]), matched, tips, view.OKButton().At(0, -316));
    }

    /// <summary>
    /// The x moves the whole group. Inside it the glow and the icon share the same centre at y 44,
    /// and the amount stands below them at -104.
    /// </summary>
    private static Item Sample(string sprite, string amount, float x)
    {
        SceneObject icon = Kit.Decor(sprite, 1.7f).At(0, 44), count = Kit.Label(amount, TextSize.Title, 280).Tinted(Kit.Pale).At(0, -104);
        return new Item(Kit.Group("Item", Kit.Decor("glow", 1.3f).Tinted("#8FA2FF").At(0, 44), icon, count).At(x, 0), icon.Image, count.Text);
    }

    /// <summary>
    /// Object is the group to place; Icon and Count are parts within it, kept so that they can be
    /// changed without a search.
    /// </summary>
    public sealed record Item(SceneObject Object, Image Icon, Text Count);
}
