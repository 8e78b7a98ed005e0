/*
 * Builds the reward view and lays out its shelves. Template makes both shelves, the claim button
 * and the catalogue, which gets OnShelf as its way to build an item. Setup then has the lines
 * filled and calls Arrange, which sizes the panel for one shelf or two and gives the icons their
 * places and their drop. Arrange needs the filled lines, since it counts their children and looks
 * whether line2 is active.
 */
using static DialogParts;

public sealed partial class VZ_UIRewardView
{
    private const float Top = 740, Height = 840, ShowcaseHeight = 440;

    /// <summary>What a second shelf adds to panel and showcase.</summary>
    private const float SecondShelf = 220;

    private SceneObject panel = null!, showcase = null!, claim = null!, firstShelf = null!, secondShelf = null!;

    public static SceneObject Template()
    {
        VZ_UIRewardView? view = null;
        SceneObject first = new("Line1"), second = new("Line2"), caption = Kit.Label(LanguageEnum.UI_Button_Claim, 72, 520);
        SceneObject firstShelf = Shelf(first), secondShelf = Shelf(second).At(0, -216);
        var showcase = Showcase.Of(ShowcaseHeight, Showcase.Shine(1.1f, "#9FB4FF"), firstShelf, secondShelf);
        var claim = Kit.WideButton(Kit.ButtonColor.Green, caption, () => view!.Close(), ButtonWidth, MainHeight);
        var catalogue = RewardItems.Template(OnShelf);
        var panel = Frame(Top, Top + Height, PopupFrame.Title(LanguageEnum.UI_Title_Reward), null, showcase, claim, catalogue);
        var backstage = Kit.Group("Backstage", Celebration.Rays(new(0, 960 - Top + 200)), FoxPuppet.Cheering().On(540, Top - 62));
        panel.Children.Add(backstage);
        // Moved to the front of the children so that rays and fox stay behind the panel's
        // contents.
        backstage.SetAsFirst();

        view = new VZ_UIRewardView
        {
            rewardItems = catalogue.Get<RewardItems>()!, line1 = first, line2 = second, claimTxt = caption.Text,
            panel = panel, showcase = showcase, claim = claim, firstShelf = firstShelf, secondShelf = secondShelf,
        };
        return PopupFrame.Around(view, Body(Celebration.Confetti(), panel));
    }

    private static SceneObject Shelf(SceneObject line) => Kit.Group("Shelf", Kit.Board("prize-shelf", 764, 96), line);

    /// <summary>An icon that stands on the shelf, with its count on the shelf's front.</summary>
    private static RewardItem OnShelf(int itemId)
    {
        SceneObject icon = RewardItem.Icon(itemId).Named("Icon"), count = Kit.Label("", 50, 170).At(0, -6);
        // The pivot sits close to the lower edge, so an icon that Arrange scales up grows upwards
        // and keeps standing on the shelf. Arrange finds it by the name Icon.
        icon.Pivot = new(0.5f, 0.06f);
        return Kit.Group("RewardItem", icon.At(0, 36), count).Add(new RewardItem { itemType = itemId, countTxt = count.Text, Build = OnShelf });
    }

    /// <summary>Makes room for the shelves in use, and lets the icons drop in one after the other.</summary>
    private void Arrange()
    {
        var more = line2.Active ? SecondShelf : 0;
        secondShelf.Active = line2.Active;
        firstShelf.At(0, line2.Active ? 60 : -110);
        // The upper edge stays at 860: one shelf gives a height of 440 around 1080, two give 660
        // around 1190.
        showcase.Sized(showcase.Size.X, ShowcaseHeight + more).On(540, Top + 120 + (ShowcaseHeight + more) / 2);
        claim.On(540, Top + Height + more - 150);
        Resize(panel, Height + more, 1160);

        // Counted over both lines, so the icons on the two shelves have the same size.
        var (spacing, scale) = line1.ChildCount + line2.ChildCount <= 3 ? (230, 1.9f) : (176, 1.45f);
        // Runs on from the first line to the second: after four icons the lower shelf begins at
        // 0.2 + 4 * 0.12 = 0.68 seconds.
        var starts = 0.2f;
        foreach (var line in (SceneObject[])[line1, line2])
            for (var i = 0; i < line.ChildCount; i++, starts += 0.12f)
            {
                line.Child(i).Find("Icon")!.Scale = new(scale);
                // Centres the line: four icons stand at -264, -88, 88 and 264, three at -230, 0
                // and 230.
                line.Child(i).At((i - (line.ChildCount - 1) / 2f) * spacing, 0).Plays(new Clip("drop", starts + 0.4f)
                    .Scale("", (starts, 0), (starts + 0.12f, 1))
                    .Y("Icon", (starts, 130), (starts + 0.1f, 100), (starts + 0.2f, 0), (starts + 0.3f, 14), (starts + 0.4f, 0)));
            }
    }
}
