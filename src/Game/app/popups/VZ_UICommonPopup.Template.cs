public sealed partial class VZ_UICommonPopup
{
    public static SceneObject Template()
    {
        SceneObject text = Kit.Words("", 52, 800, 220);
        SceneObject words = Kit.Board("panel", 940, 300);
        words.Children.Add(text.At(0, 8));
        SceneObject rewards = Kit.Board("panel", 0, 0);
        rewards.Components.Add(new GridLayout { CellSize = new(212, 220), Spacing = new(18, 24), Columns = 4, Padding = new Margins(44, 44, 44, 60) });
        rewards.Components.Add(new FitContent());

        VZ_UICommonPopup? view = null;
        SceneObject fading = Kit.Backdrop();
        fading.Components.Add(new Button { Click = () => view!.Close() });
        view = new VZ_UICommonPopup
        {
            fading = fading,
            wordGroup = words,
            wordText = text.Text,
            rewardGroup = rewards,
            grid = rewards,
            rewardItemPrefab = Cell,
        };
        // A tap anywhere closes it, the panels included.
        var root = PopupFrame.Around(view, new SceneObject("Body") { Children = { words, rewards } }, mask: false);
        root.Children.Add(fading);
        fading.SetAsFirst();
        root.Components.Add(new Button { Click = () => view.Close() });
        return root;
    }

    private static SceneObject Cell()
    {
        var images = RewardKinds.ItemIds.Select(static id => RewardItem.Icon(id, 1.05f).At(0, 22)).ToList();
        var number = Kit.Label("", 46, 150).At(0, -54);
        var cell = Kit.Picture("slot");
        cell.Components.Add(new VZ_UIReward { images = images, number = number.Text });
        cell.Children.Add(images);
        cell.Children.Add(number);
        return cell;
    }
}
