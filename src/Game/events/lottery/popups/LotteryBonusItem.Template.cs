/*
 * Builds the scene object of one reward: icon, count and a light behind them. The count stays
 * blank and the light off until LotteryBonusItem.InitView sets them.
 */
using static LotteryArt;

public sealed partial class LotteryBonusItem
{
    public static SceneObject Template(int item)
    {
        var icon = item == LotteryPrizes.Wildcard ? Kit.Decor("lottery-stub-large", 0.56f) : Icon(item, 1.25f);
        var count = Kit.Label("", 50, 220).Tinted(Kit.Pale).At(0, -78);
        var light = new SceneObject("Light")
        {
            Active = false,
            Children =
            {
                Kit.Decor("glow").Tinted("#8FA2FF"), Rays(0.52f, Color.White.WithAlpha(0.5f)),
                Twinkle(0.6f, 1.1f).At(-92, 44), Twinkle(0.36f, 1.4f).At(52, 70), Twinkle(0.48f, 1.7f).At(96, -36),
            },
        };
        // Showing the light is part of the clip, so enabling the animator is enough to light the
        // reward. The tracks find their targets by the names "Light" and "Icon".
        var shine = new Clip("shine", 1.6f, loop: true).Show("Light", (0, true)).Scale("Icon", Wave(1.6f, 1, 1.05f));
        var view = new LotteryBonusItem
        {
            itemId = item,
            txtCount = count.Text,
            lightAnimator = new Animator { Enabled = false, States = { shine } },
        };
        return new SceneObject("Bonus") { Components = { view, view.lightAnimator }, Children = { light.At(0, 16), icon.Named("Icon").At(0, 28), count } };
    }
}
