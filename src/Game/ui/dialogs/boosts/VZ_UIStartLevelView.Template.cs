/*
 * Builds the scene shown before a level: a panel with goals, boost slots and play button, and
 * under it a drawer that offers one more boost for a video. The root starts inactive, and the
 * view's Show turns it on. The animator from Motion then plays the opening, and its events call
 * PostShow and, after closing, PostClose. A second animator in the drawer keeps changing the
 * offered boost until the view disables it.
 */
using static DialogParts;

public sealed partial class VZ_UIStartLevelView
{
    /// <summary>
    /// The number of goal places built. SetupTargets fills them from the left and hides those that
    /// the level does not need.
    /// </summary>
    private const int TargetSlots = 4;
    private const float Top = 474;

    public static SceneObject Template()
    {
        VZ_UIStartLevelView? view = null;
        var title = Kit.Label(LanguageEnum.UI_Common_Level, 72, 500);
        List<SceneObject> targets = [.. Enumerable.Range(0, TargetSlots).Select(Target)];
        var slots = BoostSlots.Template(slot => view!.SelectBooster(slot), hasLocks: true);
        slots.Object.Scale = new(1.08f);
        // Two equal buttons at one place. Only the first gets the beating clip below, and
        // SetupExtraBooster decides which of them is active.
        SceneObject play = PlayButton(), still = PlayButton();
        play.Plays(new Clip("call", 1.8f, loop: true).Scale("", (0, 1), (0.9f, 1), (1.1f, 1.06f), (1.3f, 0.99f), (1.5f, 1.03f), (1.8f, 1)));
        var rush = RushButton(Top, () => view!.OnClickLevelRushButton());

        var panel = Frame(Top, 1634, title, () => view!.Close(),
            Kit.Heading(new TextId("UI_Title_Goals"), 500).On(540, 613),
            Kit.Board("inset", 840, 250).On(540, 783),
            new SceneObject("Targets") { Size = new(840, 200), Components = { new RowLayout { Spacing = 38 } }, Children = { targets } }.On(540, 775),
            Kit.Heading(LanguageEnum.UI_Title_Booster, 580).On(540, 965),
            slots.Object.On(540, 1134),
            play, still);
        // Added after the panel's other content, so it is the last child and lies over the frame.
        panel.Children.Add(rush);
        // The view picks a skin by the name of the current language when it is shown. The skins
        // are empty, so the ribbon looks the same in both languages.
        var ribbon = panel.Find("ribbon")!.Add(new Skeleton
        {
            FirstClip = "in", FadesWithGroup = true, Skins = { ["EN"] = [], ["ID"] = [] },
            Clips = { new Clip("in", 0.6f).Y("", (0, 90), (0.28f, -10), (0.44f, 5), (0.6f, 0)).ScaleX("", (0, 0.7f), (0.28f, 1.05f), (0.6f, 1)) },
        });

        var offer = Offer(() => view!.WatchVideo(), out var offered, out var changer);
        // The offer comes before the panel, so the panel covers the drawer's upper edge: the board
        // spans y 1550 to 1990, while the panel reaches down to 1634.
        var content = Kit.Group("Root", Body(offer, panel));
        // Lets the clips of Motion fade the whole body, offer and panel together, as one.
        content.Child(0).Components.Add(new CanvasGroup());
        // The pictures and counts are taken from the same list of targets, so one index means one
        // goal in all three. The buttons are collected with the inactive ones, because one play
        // button is hidden at any time and must still be switched off with the rest when the view
        // closes.
        view = new VZ_UIStartLevelView
        {
            Mask = Kit.Backdrop(), Skeleton = ribbon, PassLevel = title.Get<TextLocalization>()!,
            Targets = targets,
            TargetImages = targets.ConvertAll(target => target.GetInChildren<Image>()!),
            TargetCounts = targets.ConvertAll(target => target.GetInChildren<Text>()!),
            BoosterGroup = slots, levelRushIcon = rush, rootTrans = content,
            adPart = offer, freeBoosterIcon = offered, freeBoosterItemAnimator = changer, boosterImages = [.. BoostSlots.Icons.Select(Kit.Art)],
            playButton = play, playButtonNoShake = still,
            buttons = [.. content.GetAllInChildren<Button>(inactiveToo: true)],
        };
        // Together with the mask, which is lighter than that of the other popups, it makes the same dim.
        var veil = Kit.Backdrop().Named("Veil").Tinted(Kit.Ink.WithAlpha(1 - (1 - Kit.Dim) / (1 - MaskAlpha))).Untouchable();
        // The later children lie in front: veil, then mask, then content. Being inactive, the view
        // can be filled by Setup before anything is seen.
        return new SceneObject { Active = false, Stretch = 0, Components = { view, Motion(view) }, Children = { veil, view.Mask, content } };

        // The button gives way inside its place, which may beat.
        SceneObject PlayButton() => new SceneObject("Play")
        {
            Children = { Kit.WideButton(Kit.ButtonColor.Orange, Kit.Label(LanguageEnum.UI_Common_Play, 114, 520), () => view!.EnterLevel(), 660, 210) },
        }.On(540, 1445);
    }

    /// <summary>
    /// Close sets the trigger "out", which leads from the first clip to the second. The event at
    /// the end of that clip is what calls PostClose, so without it neither the level nor the close
    /// callback would start. The clip "in" leaves the mask alone, since Show fades that itself.
    /// </summary>
    private static Animator Motion(VZ_UIStartLevelView view) => new()
    {
        States =
        {
            new Clip("in", 0.4f).Scale("Body", (0, 0.7f), (0.22f, 1.05f), (0.32f, 0.99f), (0.4f, 1)).Fade("Body", (0, 0), (0.15f, 1))
                .Fade("Veil", (0, 0), (0.3f, 1)).At(0.4f, "PostShow"),
            // The view decides how it ends only after it has begun to close, so this takes time.
            new Clip("out", 0.25f).Scale("Body", (0, 1), (0.08f, 1.03f), (0.25f, 0.75f)).Fade("Body", (0, 1), (0.08f, 1), (0.25f, 0))
                .Fade("Mask", (0, 1), (0.25f, 0)).Fade("Veil", (0, 1), (0.25f, 0)).At(0.25f, "PostClose"),
        },
        Transitions = { new("in", "out") { When = "out" } },
        Events = { ["PostShow"] = view.PostShow, ["PostClose"] = view.PostClose },
    };

    private static SceneObject Target(int index)
    {
        // The goals pop up one after another: the first starts at 0.15 s and is done at 0.45 s,
        // the fourth starts at 0.36 s and is done at 0.66 s. Until its start a goal is held at
        // scale 0.
        var starts = 0.15f + index * 0.07f;
        var picture = new SceneObject("Picture") { Size = new(150), Components = { new Image { TakesPointer = false } } };
        return new SceneObject("Target") { Size = new(170, 200), Children = { picture.At(0, 12), Kit.Label("", 64, 130).At(45, -68) } }
            .Plays(new Clip("in", starts + 0.3f).Scale("", (0, 0), (starts, 0), (starts + 0.18f, 1.15f), (starts + 0.3f, 1)));
    }

    /// <summary>The drawer below the panel. Its boost shrinks away every two seconds, and comes back as another.</summary>
    private static SceneObject Offer(Action watch, out Image offered, out Animator changer)
    {
        // The clip below finds the icon by the name "Icon". It raises "change" at 1.8 s, when the
        // icon is at its smallest scale, 0.6, so the swap of pictures is least noticeable. The
        // icon then swells to 1.15 and settles at 1.
        SceneObject icon = Kit.Decor(BoostSlots.Icons[0], 1.3f).Named("Icon").At(0, 8), slot = Kit.Picture("slot");
        slot.Children.Add([Kit.Decor("glow", 0.75f).Tinted(Kit.Pale.WithAlpha(0.5f)).At(0, 6), icon]);
        offered = icon.Image;
        // A press stops it at any frame, so the boost never shrinks out of sight.
        changer = slot.Add(new Animator
        {
            States =
            {
                new Clip("change", 2, loop: true).At(1.8f, "change")
                    .Scale("Icon", (0, 1), (1.65f, 1), (1.8f, 0.6f), (1.92f, 1.15f), (2, 1)).Turn("Icon", (0, 0), (0.5f, 5), (1.2f, -5), (2, 0)),
            },
            Events = { ["change"] = slot.Add(new StartLevelExtraBooster()).RefreshExtraBooster },
        });
        return new SceneObject("Offer")
        {
            Children =
            {
                Kit.Board("panel", 940, 440).On(540, 1770),
                slot.On(228, 1794),
                Kit.Words(LanguageEnum.UI_Content_FreeBooster, 38, 590, 96).On(650, 1702),
                VideoButton(Kit.Label(LanguageEnum.UI_Common_Play, 62, 300), watch, out _, 132, 520).On(650, 1864),
            },
        };
    }
}
