public sealed partial class VZ_UIWatchADShop
{
    /// <summary>
    /// The progress bar and the reward card share BarWidth; the watch button and the grey one that
    /// replaces it share ButtonWidth.
    /// </summary>
    private const float ButtonWidth = 520, BarWidth = 890;

    /// <summary>The whole page, as large as the screen. The map's bars lie over its upper and lower edge.</summary>
    public static SceneObject Template()
    {
        // The click handlers below need the view, and the view needs the objects they belong to.
        // They capture this variable and read it only on a click, so it must be assigned before
        // the page can be pressed.
        VZ_UIWatchADShop? view = null;
        var light = new SceneObject("Light")
        {
            Size = new(1080, 1920),
            Components = { new CanvasGroup(), new ClipArea() },
            Children = { StoreKit.Shine(1300, "#EBC8FF", 0.75f).On(750, 660), StoreKit.Sparkles((-150, 160), (150, 220), (-180, 50)).On(750, 660) },
        };
        var cloth = StoreKit.Wall(Kit.Raspberry, 920).On(540, 1460);
        var (fox, box) = (Fox(), GiftBox.Template(GiftBox.Green).On(770, 724));
        // Built into a list at once, because the same five objects go into giftList, the buttons
        // and the Boxes group; a lazy query would make new ones for each use. The index is a
        // parameter of the lambda, so each gift passes on its own.
        List<SceneObject> gifts = [.. Enumerable.Range(0, AdShop.BoxCount).Select(index => Gift(index, () => view!.OnGiftClick(index)))];
        // Four slots, the most goods of one box that can be shown. OnGiftClick fills and hides
        // them.
        List<VZ_UIShopRewardItem> rewards = [.. Enumerable.Range(0, 4).Select(static _ => VZ_UIShopRewardItem.Template())];
        var card = Kit.Board("card", BarWidth, 212);
        card.Components.Add(new RowLayout { Spacing = 26 });
        card.Children.Add(rewards.Select(static reward => reward.Object));

        SceneObject free = Kit.Label(LanguageEnum.UI_Common_Free, 60, 300), time = Kit.Label("", 60, 300);
        var watch = Kit.WideButton(Kit.ButtonColor.Green, Kit.IconAndCaption("icon-video", free, ButtonWidth), () => view!.WatchAdClick(), ButtonWidth);
        var pulse = Kit.Group("Pulse", watch.Named("Watch")).Pulses(0.05f, 1.4f);
        // Lies at the same place as the watch button and starts hidden; AllowWatching shows one of
        // the two at a time.
        var waiting = Kit.Board("button-grey", ButtonWidth, 132);
        waiting.Active = false;
        waiting.Children.Add(Kit.IconAndCaption("icon-clock", time, ButtonWidth).At(0, 7));

        var bar = Bar();
        view = new VZ_UIWatchADShop
        {
            giftList = gifts, rewardList = rewards, progressBar = bar.Get<ProgressBar>()!, giftBox = box.Get<Skeleton>()!,
            Character = fox.Get<Skeleton>()!, CharacterBack = light.Get<CanvasGroup>()!, buttomImage = cloth,
            buttomWord = StoreKit.Sign(LanguageSprite.shop, 0.85f), GiftGrid1 = Kit.Group("Boxes", [.. gifts]), GiftGrid2 = card,
            WatchButton = watch.Get<Button>()!, FreeText = free, grayButton = waiting, countDownText = time.Text,
            buttons = [watch.Get<Button>(), .. gifts.Select(static gift => gift.Get<Button>())],
        };
        return new SceneObject("AdShop")
        {
            Size = new(1080, 1920),
            Components = { view },
            Children =
            {
                StoreKit.Wall(StoreKit.Night, 1000).On(540, 500), light, StoreKit.Lights().On(540, 384),
                Curtain(1).On(85, 530), Curtain(-1).On(995, 530), view.buttomWord.On(540, 290),
                fox, cloth, Kit.Decor("puzzle-counter").On(540, 972), Kit.Decor("stall-drum").On(770, 880), box,
                Kit.Board("panel", 1000, 580).On(540, 1316), view.GiftGrid1, bar.On(540, 1262), card.On(540, 1408),
                pulse.On(540, 1604), waiting.On(540, 1604),
            },
        };
    }

    /// <summary>The small sprite of a box.</summary>
    internal static string SmallSpriteOf(int box) => SkinOf(box) == GiftBox.Blue ? "present-small-blue" : "present-small-green";

    /// <summary>He looks alike in both languages.</summary>
    private static SceneObject Fox()
    {
        // The clip below finds arm and body by their names, so both must be children of the object
        // that holds the skeleton.
        SceneObject arm = Kit.Decor("shop-fox-arm").On(480, 780), body = Kit.Decor("shop-fox").On(290, 670);
        arm.MovePivot(new(0.15f, 0.25f));
        body.MovePivot(new(0.5f, 0));
        // In one loop of 2.8 seconds the arm swings to 8 twice while the body stretches by 1.5
        // percent once. The first and last keys are equal, so the loop repeats without a jump.
        var idle = new Clip("idle", 2.8f, loop: true)
            .Turn(arm.Name, (0, 0), (0.7f, 8), (1.4f, 0), (2.1f, 8), (2.8f, 0))
            .ScaleY(body.Name, (0, 1), (1.4f, 1.015f), (2.8f, 1));
        // SetSkin gets the current language as a name. Both skins exist but are empty, so the call
        // finds its skin and changes nothing.
        var figure = new Skeleton { FirstClip = idle.Name, FadesWithGroup = true, Clips = { idle }, Skins = { ["EN"] = [], ["ID"] = [] } };
        return new SceneObject("Fox") { Components = { figure }, Children = { arm, body } };
    }

    private static SceneObject Curtain(int side)
    {
        // A side of -1 flips the picture from left to right, so one sprite serves both edges.
        var curtain = Kit.Decor("stall-curtain");
        (curtain.Size, curtain.Scale) = (new(170, 760), new(side, 1, 1));
        return curtain;
    }

    private static SceneObject Gift(int index, Action click)
    {
        var present = Kit.Picture(SmallSpriteOf(index), 0.9f);
        // The present jumps 26 up, lands at 0.3 seconds and bounces once more by 7. The trigger
        // that starts it has the same name as the clip, and OnGiftClick sets it.
        var hop = new Clip(Hit, 0.5f).Y(present.Name, (0, 0), (0.15f, 26), (0.3f, 0), (0.4f, 7), (0.5f, 0));
        // The ring must stay the first child, because OnGiftClick switches Child(0) on and off to
        // mark the chosen box. The clear image shows nothing and gives the gift an area of its
        // full 170 by 170.
        var gift = new SceneObject("Gift")
        {
            Size = new(170),
            Components =
            {
                new Image { Sprite = Sprite.Plain, Color = Color.Clear },
                new Animator { States = { new Clip("rest", 0), hop }, Transitions = { new Transition(null, Hit) { When = Hit } } },
            },
            Children = { Kit.Decor("present-ring", 0.96f).Spins(16), present },
        };
        // Centres the row on 540: the five gifts stand at 188, 364, 540, 716 and 892, which leaves
        // 6 between their squares.
        return Kit.Press(gift, click).On(540 + (index - 2) * 176, 1144);
    }

    private static SceneObject Bar()
    {
        const float inner = BarWidth - 14;
        var bar = Kit.Progress(BarWidth);
        // Four marks divide the bar into five equal parts. The inner width is 876, so the first
        // stands at 175.2 - 438 = -262.8 and the last at 262.8. They match the fifths that SetUp
        // writes to the progress bar.
        for (var i = 1; i < AdShop.BoxCount; i++)
            bar.Children.Add(new SceneObject("Mark")
            {
                Size = new(4, 38),
                Components = { new Image { Sprite = Sprite.Plain, Color = Kit.Ink, TakesPointer = false } },
            }.At(inner * i / AdShop.BoxCount - inner / 2, 0));
        return bar;
    }
}
