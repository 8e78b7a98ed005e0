/// <summary>What several templates of the lottery are drawn with.</summary>
internal static class LotteryArt
{
    /// <summary>The size of all that scrolls.</summary>
    public static readonly Vector2 ContentSize = new(1080, 3000);

    /// <summary>Places a part by its distance from the upper left corner of all that scrolls.</summary>
    public static SceneObject InContent(this SceneObject part, float x, float y) => part.At(x - ContentSize.X / 2, ContentSize.Y / 2 - y);

    /// <summary>Keys that go from one value to another and back, without a jolt where the loop closes.</summary>
    public static (float, float)[] Wave(float seconds, float from, float to) =>
        [(-seconds / 2, to), (0, from), (seconds / 2, to), (seconds, from), (seconds * 1.5f, to)];

    /// <summary>What a slot of the ring holds. The more golden stubs, the larger their heap.</summary>
    public static SceneObject Prize(int item, int count, float scale = 1) => (item, count) switch
    {
        (LotteryPrizes.Wildcard, >= 30) => Kit.Decor("lottery-stubs-pile", 0.88f * scale),
        (LotteryPrizes.Wildcard, >= 10) => Kit.Decor("lottery-stubs-3", scale),
        (LotteryPrizes.Wildcard, >= 5) => Kit.Decor("lottery-stubs-2", scale),
        _ => Icon(item, (IsFragment(item) ? 1.1f : 1.3f) * scale),
    };

    public static SceneObject Icon(int item, float scale) => Kit.Decor(VZ_GameItemManager.Instance.GetItem(item)!.Icon, scale);

    public static bool IsFragment(int item) => item is >= VZ_UserItem.frag1 and <= VZ_UserItem.frag5;

    /// <summary>The open box of the surprise booster. Its children "Boosters" and "Lid" are there to be moved.</summary>
    public static SceneObject SurpriseBox() => new("SurpriseBox")
    {
        Children =
        {
            new SceneObject("Boosters")
            {
                Children = { Kit.Decor("booster-rockets").At(-68, 116), Kit.Decor("booster-ball").At(74, 108), Kit.Decor("booster-bomb").At(10, 116) },
            },
            Kit.Decor("lottery-prize-box"),
            Kit.Decor("lottery-prize-lid", 0.84f).Named("Lid").Turned(-9).At(16, 228),
        },
    };

    public static SceneObject StubInBubble() => new("StubInBubble")
    {
        Children =
        {
            Kit.Decor("glow", 0.9f).Tinted(Kit.Cream.WithAlpha(0.55f)),
            Kit.Decor("icon-stub-gold", 1.25f),
            Kit.Decor("lottery-bubble"),
        },
    };

    /// <summary>A star that grows and shrinks.</summary>
    public static SceneObject Twinkle(float scale, float seconds) =>
        Kit.Decor("sparkle", scale).Tinted("#FFF3C4").Plays(new Clip("twinkle", seconds, loop: true).Scale("", Wave(seconds, 1.1f, 0.35f)));

    /// <summary>Rays that turn about their middle.</summary>
    public static SceneObject Rays(float scale, Color color) => Kit.Decor("rays", scale).Tinted(color).Spins(20);
}
