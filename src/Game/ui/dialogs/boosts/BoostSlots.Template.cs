public sealed partial class BoostSlots
{
    /// <summary>The sprites of the boosts, by slot.</summary>
    public static readonly string[] Icons = ["booster-rockets", "booster-bomb", "booster-ball"];

    /// <summary>The row. Each child is the place of one slot, which a lesson may scale while its button gives way inside.</summary>
    public static BoostSlots Template(Action<int> pressed, bool hasLocks)
    {
        var slots = new BoostSlots { HasLocks = hasLocks };
        var row = new SceneObject("Boosters") { Components = { slots } };
        for (var i = 0; i < Icons.Length; i++)
        {
            // The lambda below needs its own copy: a for loop has a single i, which would be 3 by
            // the time a button is pressed.
            var slot = i;
            // The places are centred on the row: slots 0, 1 and 2 stand at x -264, 0 and 264.
            row.Children.Add(Kit.Group("Place", slots.AddSlot(Icons[i], () => pressed(slot))).At((i - 1) * 264, 0));
        }
        return slots;
    }

    private SceneObject AddSlot(string icon, Action pressed)
    {
        SceneObject plain = Kit.Slot(Kit.SlotIcon(icon)), picked = Kit.Slot(Kit.SlotIcon(icon), Kit.Picture("check", 1.2f), "slot-picked");
        picked.Plays(new Clip("picked", 0.35f).Scale("check", (0, 0.5f), (0.16f, 1.25f), (0.35f, 1)).Turn(icon, (0, 0), (0.1f, 10), (0.22f, -6), (0.35f, 0)));
        var level = Kit.Label(LanguageEnum.UI_Common_Level, 30, 150).Tinted(Kit.Pale).At(0, -54);
        var locked = Kit.Slot(Kit.SlotIcon(icon).Tinted(Color.White.WithAlpha(0.4f)), null, "slot-locked").Holding(Kit.Decor("lock", 0.84f).At(0, 26), level);
        SceneObject badge = Kit.Picture("badge").AtSlotCorner(), plus = Kit.Picture("badge-plus").AtSlotCorner();

        // One call adds one entry to each list, so an index means the same slot in all of them.
        // Refresh and Select rely on that, and on the calls coming in slot order.
        BoosterGroups.Add(plain);
        SelectGroups.Add(picked);
        BoosterLock.Add(locked);
        BoosterLockLevel.Add(level.Get<TextLocalization>()!);
        BoosterCounts.Add(badge.Add(new Text { FontSize = TextSize.Count, TakesPointer = false }));
        BoosterPlus.Add(plus);
        // The count is read before this button joins the list, so the names run Booster0,
        // Booster1, Booster2. The looks lie on top of one another, and Refresh switches them by
        // slot state.
        var button = Kit.Press(new SceneObject($"Booster{BoosterButtons.Count}") { Size = plain.Size }.Holding(locked, plain, badge, plus, picked), pressed);
        BoosterButtons.Add(button.Get<Button>()!);
        return button;
    }
}
