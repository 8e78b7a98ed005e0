/*
 * Builds the scene of the popup that gives one boost or power for a video. The parts are made
 * first, then the view that refers to them, and PopupFrame.Around joins the two. The button
 * handlers reach the view through a local variable that is filled only after the buttons exist,
 * which works because presses come later.
 */
using static DialogParts;

public sealed partial class VZ_UIBattleItemView
{
    public static SceneObject Template()
    {
        VZ_UIBattleItemView? view = null;
        SceneObject icon = Kit.Decor(BoostSlots.Icons[0]), badge = Kit.Badge(out var count), info = Kit.Words("", 46, 760, 170), price = Kit.Label("", 72, 400);
        (icon.Scale, badge.Scale) = (new(2.4f), new(1.3f));
        // The first and last keys are equal, so the loop has no jump where it starts again.
        icon.Plays(new Clip("float", 2.4f, loop: true).Y("", (0, 0), (1.2f, 22), (2.4f, 0)).Turn("", (0, -3), (1.2f, 3), (2.4f, -3)));
        var fox = FoxPuppet.Head(0.55f, FoxMood.Happy)
            .Plays(new Clip("peek", 0.9f).Y("", (0, -200), (0.4f, -200), (0.7f, 14), (0.9f, 0)).Turn("", (0, 0), (0.6f, 0), (0.9f, 10)));
        var watch = VideoButton(Kit.Label(LanguageEnum.UI_Button_Claim, 72, 400), () => view!.ClickBuyButton(), out var free).On(540, 1420);
        // It has the same place as the video button. UpdateInformation leaves only one of the two
        // active.
        var buy = IconButton(Kit.ButtonColor.Green, "icon-coin", price, () => view!.PurchaseItem(), MainHeight).On(540, 1420);

        // The sprites must keep the order of _itemIds, since the view finds a picture by the
        // position of the item's id.
        view = new VZ_UIBattleItemView
        {
            itemImage = icon.Image,
            sprites = [.. BoostSlots.Icons.Select(Kit.Art), Kit.Art("power-hammer"), Kit.Art("power-super-hammer"), Kit.Art("power-colour")],
            info = info.Text, itemPriceText = price.Text, itemCount = count,
            FreeIamgeLan = free, watchButton = watch, reviewButton = buy, buySoundName = "Item_Buy",
        };
        return PopupFrame.Around(view, Body(Frame(420, 1580, PopupFrame.Title(LanguageEnum.UI_Title_Booster2), view.Close,
            Showcase.On(830, 580,
                Beam(-1), Beam(1), Showcase.Shine(0.9f).On(540, 770),
                Showcase.Twinkle(0.9f, 0.6f).On(350, 700), Showcase.Twinkle(0.8f, 1).On(730, 670), Showcase.Twinkle(0.6f, 1.4f).On(300, 880),
                Kit.Decor("circus-drum", 0.85f).On(540, 985), icon.On(540, 765), badge.On(660, 850), fox.On(812, 1018)),
            FoxPuppet.Paws(0.55f).On(812, 1086),
            info.On(540, 1225), watch, buy)));
    }

    /// <summary>A spotlight that hangs above a corner of the stage and sways over the drum.</summary>
    private static SceneObject Beam(int side)
    {
        // Side -1 puts the beam at x 240 with an angle of 30, side 1 at x 840 with -30, so the
        // pair is mirrored. The pivot at the upper end makes it swing like a hanging lamp.
        var beam = Kit.Decor("curtain-beam").Tinted(Kit.Pale.WithAlpha(0.3f));
        (beam.Size, beam.Pivot, beam.Angle) = (new(380, 680), new(0.5f, 1), -side * 30);
        return beam.On(540 + side * 300, 490).Plays(new Clip("sway", 4, loop: true).Turn("", (0, -side * 5), (2, side * 5), (4, -side * 5)));
    }
}
