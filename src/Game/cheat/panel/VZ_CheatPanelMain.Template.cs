public sealed partial class VZ_CheatPanelMain
{
    public static SceneObject Template()
    {
        var panel = new VZ_CheatPanelMain();
        CheatPage[] pages = [panel.ItemsPage(), panel.LevelPage(), panel.NumbersPage(), panel.ServerPage(), panel.LotteryPage(), panel.SystemPage()];
        var content = CheatPage.Window("Content", "Developer panel", panel.Close).Hidden();
        var tabs = new Tabs { Chosen = ShowPage };
        var row = new SceneObject("Pages").With(tabs).On(540, 200);
        var width = CheatPage.Width / pages.Length;
        // The position in pages ties a tab to its page: the click keeps this index, and ShowPage
        // compares it with the chosen one.
        foreach (var (index, page) in pages.Index())
        {
            var tab = Kit.Board("card", width - 4, 88).Named(page.Object.Name).Holding(Kit.Label(page.Object.Name, TextSize.Note, width - 24).At(0, 2));
            // Centres the tab in its slot: with six pages, index 0 lands 2.5 slots left of the
            // middle and index 5 lands 2.5 slots right.
            row.Children.Add(Kit.Press(tab, () => tabs.Choose(index)).At((index + 0.5f) * width - CheatPage.Width / 2, 0));
            content.Children.Add(page.Object.Named(page.Object.Name + "Page"));
        }
        // All six pages are in the content by now, so this leaves just the first one active.
        ShowPage(0);

        // At this height it covers no button: not in a level, on a page of the map or in the lottery.
        var handle = Kit.Picture("dev-tab", 0.7f).Named("DEV").Holding(Kit.Label("DEV", 24, 70).Turned(-90).At(-2, 0)).On(24, 1556);
        // The content has to stay the first child, because Content reads Object.Child(0). The
        // sender sits beside the panel, because Init gets it from the same object.
        return new SceneObject
        {
            IsScreen = true,
            Components = { new Canvas { Layer = SortingLayer.Overlay, Order = CanvasOrder.DeveloperPanel }, panel, new VZ_NetworkCmdUnitTest() },
            Children =
            {
                content.Holding(row).With(new Canvas { Order = CanvasOrder.DeveloperPanel + 1 }),
                Kit.Press(handle, panel.Show),
            },
        };

        void ShowPage(int chosen)
        {
            foreach (var (index, page) in pages.Index())
                page.Object.Active = index == chosen;
        }
    }
}
