/*
 * Fills the stage with a column of buttons, each of which opens one popup or panel. Simple entries
 * call the view directly; the private methods first prepare what their view reads, such as item
 * counts, or build a view that has no panel of its own. No action runs before GalleryStage reports
 * ready, so they can count on its tables, managers and popup listeners; "coins", for one, only
 * raises an event that the stage turns into a popup.
 */
using TamselFramework;

namespace Gallery;

/// <summary>
/// The constructor must stay free of arguments, because GalleryScene.Known creates the scenes by
/// reflection.
/// </summary>
public sealed class DialogsScene() : GalleryScene("dialogs", "the start view, refills, settings, rewards and the panels of the lessons")
{
    /// <summary>
    /// Looked up at each use, since Build runs before the stage has started its services.
    /// </summary>
    private static VZ_UIManager Panels => VZ_UIManager.Instance;

    /// <summary>
    /// The order decides the place: ButtonColumn puts 16 in a column, so "box", at index 16, heads
    /// the second one at x 350. A caption is also the name that selects a button from the command
    /// line, where the first match wins, so keep captions distinct.
    /// </summary>
    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(
        ("start", () => VZ_UIStartLevelView.Open(() => { }, null)),
        ("boost", () => VZ_UIBattleItemView.Open(new(VZ_UserItem.preItem2))),
        ("power", () => VZ_UIBattleItemView.Open(new(VZ_UserItem.hammerId))),
        ("for coins", ForCoins),
        ("lives", () => Lives(4)),
        ("lives full", () => Lives(5)),
        ("ticket", () => Panels.ShowPanel(VZ_UIRestoreTicketView.Panel)),
        ("badges", Badges),
        ("settings", () => Panels.ShowPanel(VZ_UISettingView.Panel)),
        ("in level", () => Panels.ShowPanel(VZ_UISettingView.LevelPanel)),
        ("how to play", () => Panels.ShowPanel(VZ_UIHowToPlay.Panel)),
        ("reward", () => Reward([500, 2, 0, 0, 0, 1])),
        ("rewards", () => Reward([1500, 3, 0, 120, 3, 2, 1, 2])),
        ("unlimited", () => Panels.ShowPanel<VZ_UIUnlimitedView>(VZ_UIUnlimitedView.Panel)!.Setup(24)),
        ("message", () => Message.Show(LanguageEnum.UI_Content_NoVideo)),
        ("coins", () => MarloEventManager.Instance.Raise(new ShowRewardEvent(VZ_UserItem.diamondId, 100))),
        ("box", () => MessageBoxView.ShowInfoView(new TextId("Notice_5").Translate())),
        ("language", () => Panels.ShowPanel(VZ_UILanguageView.Panel)),
        ("prize cells", PrizeCells),
        ("lesson", Lesson),
        ("arrow, mask", ArrowAndMask));

    private static void ForCoins()
    {
        var view = Panels.ShowPanel<VZ_UIBattleItemView>(VZ_UIBattleItemView.Panel)!;
        // The buttons are set after this call, so the review button replaces the watch button
        // whatever the update has chosen.
        view.UpdateInformation(VZ_UserItem.battleItem2, autoWatch: false);
        (view.watchButton.Active, view.reviewButton.Active) = (false, true);
    }

    private static void Lives(int count)
    {
        var items = VZ_UserItemManager.Instance;
        // The stock is emptied first so that the count is not added to what the user holds: with 3
        // lives, Lives(4) removes 3 and then adds 4.
        items.TryRemoveItem(VZ_UserItem.staminaId, items.GetCount(VZ_UserItem.staminaId));
        items.TryToAddStamina(count);
        VZ_UIRestoreLifeView.Open();
    }

    private static void Badges()
    {
        // Both records are written before the panel opens, so it finds no tickets and a tick 18
        // minutes in the past.
        VZ_UserStatusManager.Instance.SetChickTicket(0);
        VZ_UserStatusManager.Instance.SetChickTick(UnbiasedTime.Instance.Now.AddMinutes(-18).Ticks);
        Panels.ShowPanel(VZ_UIRestoreBadgeView.Panel);
    }

    private static void Reward(int[] counts) => Panels.ShowPanel<VZ_UIRewardView>(VZ_UIRewardView.Panel)!.Setup(new RewardList(counts));

    private static void PrizeCells()
    {
        var row = Kit.Group("Cells");
        foreach (var (index, id) in new[] { VZ_UserItem.diamondId, VZ_UserItem.hammerId, -1 }.Index())
        {
            // Index 0, 1 and 2 give x -240, 0 and 240, with the counts 1, 2 and 3.
            var cell = VZ_UIRewardItem.Template().At((index - 1) * 240, -20);
            cell.Get<VZ_UIRewardItem>()!.UpdateInformation(id, index + 1, index, null);
            row.Children.Add(cell);
        }
        // The view is made before its frame because the frame needs its Close.
        var view = new VZ_UIMoveAnimationView();
        var panel = PopupFrame.Panel(900, 480, PopupFrame.Title(LanguageEnum.UI_Title_Reward), view.Close, row);
        Panels.GetHightLightLayer().Children.Add(PopupFrame.Around(view, panel));
        view.Show();
    }

    /// <summary>All five panels at once, until a tap.</summary>
    private static void Lesson()
    {
        new ShowVisibleMaskAction().StartAction();
        new ShowInvisibleMaskAction().StartAction();
        new TutorialDialogAction { tutorialID = 1, step = 1, offset = 420 }.StartAction();
        Panels.LoadTutorialPanel<VZ_TutorialFinger>(VZ_TutorialFinger.Panel)!.PointAtCell(Vector3.Zero);
        var button = Panels.LoadTutorialPanel<VZ_TutorialInvisibleButton>(VZ_TutorialInvisibleButton.Panel)!;
        button.SetUp(TutorialAction.HidePanels);
        button.Object.Active = true;
    }

    /// <summary>The two parts that no lesson uses, until a tap on the shield.</summary>
    private static void ArrowAndMask()
    {
        SceneObject shield = Kit.Shield(showsWait: false), dim = Kit.Backdrop().Tinted(Kit.Ink).Untouchable();
        var animator = new Animator
        {
            States =
            {
                new Clip("hidden", 0).Fade("Mask", (0, 0)), new Clip("show", 0.3f).Fade("Mask", (0, 0), (0.3f, 0.6f)),
                new Clip("hide", 0.3f).Fade("Mask", (0, 0.6f), (0.3f, 0)).At(0.3f, "gone"),
            },
            Transitions = { new(null, "show") { When = "Show" }, new(null, "hide") { When = "Hide" } },
        };
        var mask = new VZ_UITutorialMask { anim = animator, content = shield.Hidden() };
        var root = new SceneObject("AnimatedMask") { Stretch = 0 }.With(animator, mask)
            .Holding(dim, Kit.Decor("lesson-next", 2).With(new VZ_UITutorialDownArrow()), shield);
        // The root outlives the tap by the 0.3 seconds of the "hide" clip, whose closing event
        // then destroys it.
        animator.Events["gone"] = root.Destroy;
        shield.With(new Button
        {
            Click = () =>
            {
                mask.HideShield();
                mask.ShowMask(false);
            },
        });
        Panels.GetHightLightLayer().Children.Add(root);
        mask.ShowShield();
        mask.ShowMask(true);
        MarloEventManager.Instance.Raise(new TutorialTextEndEvent());
    }
}
