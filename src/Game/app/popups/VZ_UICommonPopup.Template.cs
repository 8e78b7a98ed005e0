public sealed partial class VZ_UICommonPopup
{
    public static SceneObject Template()
    {
        // Kept in a variable because it is needed twice: the board holds it, and the view gets its
        // Text for ShowText to write into.
        SceneObject text = Kit.Words("", 52, 800, 220);
        var words = Kit.Group("Words",
            Shade(), FoxPuppet.Head(0.8f, FoxMood.Calm).At(0, 266), Kit.Board("panel", 940, 300).Holding(text), FoxPuppet.Paws(0.8f).At(0, 146));
        // Four columns take 4 * 212 + 3 * 18 = 902 units. ShowReward scales the grid to 0.8 for
        // three items or more, which gives about 722, and to 1.45 for up to two, where 442 becomes
        // about 641; both fit the panel's 940.
        var grid = Kit.Group("Cells").With(new GridLayout { CellSize = new(212, 220), Spacing = new(18, 18), Columns = 4, CentresLastRow = true });
        var rewards = Rewards(grid);

        // The view needs the backdrop and the backdrop's button needs the view, so the lambda
        // captures this variable and reads it only on a tap, when it has been assigned.
        VZ_UICommonPopup? view = null;
        SceneObject fading = Kit.Backdrop();
        fading.Components.Add(new Button { Click = () => view!.Close() });
        view = new VZ_UICommonPopup
        {
            fading = fading,
            wordGroup = words,
            wordText = text.Text,
            rewardGroup = rewards,
            grid = grid,
            rewardItemPrefab = Cell,
        };
        // A tap anywhere closes it, the panels included.
        var root = PopupFrame.Around(view, new SceneObject("Body") { Children = { words, rewards } }, mask: false);
        root.Children.Add(fading);
        // Add put the backdrop last, where it would cover the body; as first child it lies behind
        // it.
        fading.SetAsFirst();
        root.Components.Add(new Button { Click = () => view.Close() });
        return root;
    }

    /// <summary>The backdrop is only half dark, so a soft patch of ink sets the panel off from a popup below it.</summary>
    private static SceneObject Shade() => Kit.Decor("glow").Sized(4400, 5200).Tinted(Kit.Ink);

    private static SceneObject Rewards(SceneObject grid) => Kit.Group("Rewards",
        Shade(), Celebration.Rays(new(0, 380)), Celebration.Confetti(), FoxPuppet.Cheering().On(540, 638),
        PopupFrame.Panel(940, 660, PopupFrame.Title(LanguageEnum.UI_Title_Reward), null,
            Showcase.Of(470, Showcase.Shine(1.1f), grid).At(0, -24)).On(540, 1030),
        Kit.Label(new TextId("UI_Common_TapToGoOn"), TextSize.Large, 800).Pulses(0.05f, 1.2f).On(540, 1500));

    private static SceneObject Cell()
    {
        // The icons lie on the same spot, and Setup leaves active only the one whose index equals
        // the reward's GiftType. ItemIds must therefore keep the order of that enum.
        var images = RewardKinds.ItemIds.Select(static id => RewardItem.Icon(id, 1.05f).At(0, 22)).ToList();
        var number = Kit.Label("", 46, 150).At(0, -54);
        var cell = Kit.Picture("slot");
        cell.Components.Add(new VZ_UIReward { images = images, number = number.Text });
        cell.Children.Add(images);
        cell.Children.Add(number);
        return cell;
    }
}
