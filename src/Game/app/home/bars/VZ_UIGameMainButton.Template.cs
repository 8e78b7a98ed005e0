/*
 * Builds the tab bar: three tabs side by side, each with a lowered look and a raised one between
 * which an animator moves. Template makes the tabs through Tab, then hands both icons of the cash
 * tab and the dot of the store tab to a new VZ_UIGameMainButton, which changes them later. Parts
 * are found by object name, both in Find and in the clips, so a renamed object needs its paths
 * changed too. The bar starts inactive, and a tap only passes the page's number to showPage.
 */
using static VZ_UIGameMainScene;

public sealed partial class VZ_UIGameMainButton
{
    private const float TabWidth = 360, BarHeight = 194;

    /// <summary>How far below its raised place a lowered tab waits, out of sight.</summary>
    private const float Sunk = 270;

    /// <summary>The bar along the foot of the screen. Each tab stands under its page.</summary>
    /// <param name="tabs">In the order of the pages' numbers: cash, home, store.</param>
    public static SceneObject Template(Action<int> showPage, out List<Button> tabs)
    {
        var store = Tab("StoreTab", StorePage, "icon-cart", LanguageEnum.UI_Common_Store, showPage);
        var home = Tab("HomeTab", HomePage, "icon-home", LanguageEnum.UI_Common_Home, showPage);
        var cash = Tab("CashTab", CashPage, "icon-cash", LanguageEnum.UI_Common_Redeem, showPage);
        var dot = MapIcon.Dot().Named("StoreDot").Hidden().At(72, 66);
        store.Children.Add(dot);
        // Runs opposite to the bar, where a higher page number stands further left.
        tabs = [cash.Get<Button>()!, home.Get<Button>()!, store.Get<Button>()!];
        return new SceneObject("TabBar")
        {
            Active = false,
            Anchors = new(0.5f, 0),
            Position = new(0, BarHeight / 2, 0),
            Components =
            {
                new CanvasGroup(),
                new VZ_UIGameMainButton
                {
                    RedeemPic = cash.Find("Lowered/Icon")!.Image,
                    RedeemPic1 = cash.Find("Raised/Icon")!.Image,
                    GameStoreRedPoint = dot,
                },
            },
            Children = { Kit.Picture("tab-bar"), store, home, cash },
        };
    }

    private static SceneObject Tab(string name, int page, string icon, TextId caption, Action<int> showPage)
    {
        var lowered = new SceneObject("Lowered") { Children = { Icon(icon, 1.05f).At(0, 16), Kit.Label(caption, 38, 280).At(0, -56) } };

        // The board reaches below the screen, so that it can overshoot when it rises.
        var raised = new SceneObject("Raised")
        {
            Position = new(0, -Sunk, 0),
            Components = { new CanvasGroup { TakesPointer = false } },
            Children = { Kit.Board("tab", 340, 272).At(0, -1), Icon(icon, 1.2f).At(0, 52), Kit.Label(caption, 46, 280).At(0, -46) },
        };
        // The clips' Y values are offsets from the resting place at -Sunk: 270 brings the raised
        // look to 0, and 284 overshoots by 14. The board's lower edge is then 137 below the tab's
        // middle and the bar's foot only 97, so 40 are spare for the overshoot.
        var animator = new Animator
        {
            Bools = { Pressed, Disable },
            States =
            {
                new Clip("lowered", 0),
                new Clip("rise", 0.4f)
                    .Y("Raised", (0, 60), (0.13f, Sunk + 14), (0.24f, Sunk))
                    .Scale("Raised/Icon", (0, 0.8f), (0.18f, 1.16f), (0.3f, 0.97f), (0.4f, 1))
                    .Scale("Lowered", (0, 1), (0.08f, 0)),
                new Clip("sink", 0.2f).Y("Raised", (0, Sunk), (0.14f, 0)).Scale("Lowered", (0, 0), (0.14f, 1.06f), (0.2f, 1)),
            },
            Transitions = { new(null, "rise") { When = Pressed }, new(null, "sink") { When = Disable } },
        };
        var tab = new SceneObject(name)
        {
            Size = new(TabWidth, BarHeight),
            Components = { new Image(), new Button { Click = () => showPage(page) }, animator },
            Children = { lowered, raised },
        };
        // Page 1 lands at -360, page 0 in the middle and page -1 at 360.
        return tab.At(-page * TabWidth, 0);
    }

    private static SceneObject Icon(string sprite, float scale) => Kit.Decor(sprite, scale).Named("Icon");
}
