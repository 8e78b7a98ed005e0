public sealed partial class LotterySpinItem
{
    /// <summary>
    /// Name and count start empty; InitView fills them once the slot stands in its anchor.
    /// </summary>
    public static SceneObject Template(LotterySpinData slot)
    {
        var item = LotteryRing.ItemOf(slot);
        // A fragment shows its name at the foot of the slot, so its icon moves up from 16 to 32
        // and its count from -64 to -38.
        var hasName = LotteryArt.IsFragment(item);
        var icon = LotteryArt.Prize(item, slot.count).At(hasName ? -4 : 0, hasName ? 32 : 16);
        var count = Kit.Label("", 54, 160, TextAlign.Right).At(16, hasName ? -38 : -64);
        var name = Kit.Label("", 30, 196).At(0, -80);
        // As long as effectStayTime, after which Celebrate hides the frame at the pace of a first
        // stop.
        var flash = new Clip("flash", 0.9f)
            .Scale("", (0, 0.8f), (0.13f, 1.04f), (0.2f, 1))
            .Fade("", (0, 1), (0.25f, 1), (0.35f, 0.25f), (0.45f, 1), (0.55f, 0.25f), (0.65f, 1), (0.8f, 1), (0.9f, 0));
        var view = new LotterySpinItem
        {
            itemIcon = icon.Image,
            highlightNode = Kit.Decor("lottery-slot-light").Hidden(),
            chosenEffect = Kit.Decor("lottery-slot-chosen").Hidden().Plays(flash),
            TxtItemName = name.Text,
            TxtItemCount = count.Text,
        };
        return new SceneObject($"Slot{slot.Id}")
        {
            Components = { view },
            Children = { Kit.Decor(slot.isBigWin ? "lottery-slot-big" : "lottery-slot"), view.highlightNode, icon, count, name, view.chosenEffect },
        };
    }
}
