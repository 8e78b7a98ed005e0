/*
 * Lays out one long scrolling page of titled sections, each made by Section, which places its
 * parts in rows and sizes the board around them. Fill puts the page into a view across the stage
 * and adds the sections from top to bottom. Languages, text looks and sounds are listed from the
 * loaded data and enums, so new entries appear without a change here. Most sample widgets get the
 * empty handler Nothing.
 */
using TamselFramework;

namespace Gallery;

public sealed class UiKitScene() : GalleryScene("uikit", "every widget, look of text and sound")
{
    private const float Width = 1080, Gap = 36;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(Fill);

    private static void Fill(GalleryStage stage)
    {
        // Hangs from the top with height 0 and grows downwards with its sections; the width is
        // fixed, as FitContent leaves it alone.
        var page = new SceneObject("Page")
        {
            AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Pivot = new(0.5f, 1), Size = new(Width, 0),
            Components = { new ColumnLayout { Spacing = Gap, Padding = new Margins(0, 0, 60, 120) }, new FitContent { Width = false } },
        };
        stage.Object.Children.Add(new SceneObject("View")
        {
            Stretch = 0,
            Components =
            {
                new Image { Sprite = Sprite.Plain, Color = "#FFFFFF55" },
                new ScrollView { Content = page },
                new VZ_ScrollerSound { clipName = "Button_Slide" },
            },
            Children = { page },
        });
        // The enum's "end" marks the end of the list, so it and whatever lies above it are left
        // out.
        page.Children.Add(Section("Languages",
        [
            Open("English", () => TranslateManager.Instance.ChangeLanguage(LanguageCode.EN)),
            Open("Indonesia", () => TranslateManager.Instance.ChangeLanguage(LanguageCode.ID)),
            .. Enum.GetValues<LanguageSprite>().Where(id => id < LanguageSprite.end).Select(Localized),
        ]));
        page.Children.Add(Section("Buttons",
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Common_Play, Nothing),
            Kit.WideButton(Kit.ButtonColor.Green, LanguageEnum.UI_Button_Claim, Nothing),
            Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_Retry, Nothing),
            Off(Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Spin, Nothing)),
            Kit.VideoButton(LanguageEnum.UI_Button_Retry2, Nothing),
            Kit.RoundButton("icon-settings", Nothing),
            Kit.CloseButton(Nothing)));
        page.Children.Add(Section("Controls",
            Kit.Counter("icon-coin", "12 450", more: Nothing), Kit.Counter("icon-life", "4"),
            Kit.Progress(420, 0.6f), Kit.Progress(420, 0.08f),
            Kit.Switch(true, _ => { }), Kit.Switch(false, _ => { }), Kit.Badge(out _, "3"), Kit.RedDot(), Kit.Picture("check"), Kit.Waiting().Scaled(0.5f),
            Kit.Tabs(900, _ => { }, LanguageEnum.UI_Common_Store, LanguageEnum.UI_Common_Home, LanguageEnum.UI_Common_Redeem),
            Choices(), Kit.Slider(360),
            Kit.Field(LanguageEnum.UI_Title_Email, 900)));
        page.Children.Add(Section("Goods", Kit.Slot("booster-rockets", 3), Kit.Slot("booster-bomb", 1), Kit.Slot("icon-gift", 9)));
        page.Children.Add(Looks());
        page.Children.Add(Sounds());
    }

    private static SceneObject Choices()
    {
        var choices = Kit.DropDown(440);
        // Options are set after the widget is made, through its DropDown component.
        choices.Get<DropDown>()!.SetOptions(["Rocket", "Bomb", "Plane", "Ball"]);
        return choices;
    }

    /// <summary>
    /// Ordinal sorting keeps the order the same under every culture. Three buttons of 288 with two
    /// gaps of 24 take 912 of the 920 in a row.
    /// </summary>
    private static SceneObject Sounds() => Section("Sounds",
    [
        .. Host.Current.Assets.Clips.OrderBy(clip => clip.Name, StringComparer.Ordinal).Select(clip =>
            Kit.WideButton(Kit.ButtonColor.Green, Kit.Label(clip.Name, 30, 250), () => Play(clip), 288, 76)),
    ]);

    private static void Play(AudioClip clip)
    {
        // Music is recognised by its prefix and passed on as a clip; other sounds are played by
        // name.
        if (clip.Name.StartsWith("music-", StringComparison.Ordinal))
            VZ_GameSoundManager.Instance.PlayBGM(clip);
        else
            VZ_GameSoundManager.Instance.PlaySFX(clip.Name);
    }

    /// <summary>
    /// Shown at half the size of its sprite. Multiplication binds tighter than ??, so without a
    /// sprite the product is null and the size falls back to zero.
    /// </summary>
    private static SceneObject Localized(LanguageSprite id) => new($"{id}")
    {
        Size = TranslateManager.Instance.TranslateSprite($"{id}")?.Size * 0.5f ?? default,
        Components = { new Image(), new ImageLocalization { _localizeId = id } },
    };

    private static SceneObject Looks()
    {
        var looks = TranslateManager.Instance.LanguageSDFConfigAssets.Mesh_Oduda_Bold_Demo.LanguageMatDatas;
        var section = Section("Texts", [.. looks.Select(look =>
        {
            // Each sample shows the name of the look that it is then given, so it labels itself.
            var text = Kit.Label(look.FontMatName, 48, 440);
            TranslateManager.Instance.InitTextComponent(text.Get<Text>(), null, look.FontMatName);
            return text;
        })]);
        // Most looks are white.
        section.Image.Color = "#6A74B8";
        return section;
    }

    /// <summary>A panel whose parts follow one another in rows.</summary>
    private static SceneObject Section(string name, params ReadOnlySpan<SceneObject> parts)
    {
        // Parts fill rows of at most "inner" with "gap" between them; "head" leaves room for the
        // title and "foot" for the lower edge.
        const float inner = 920, gap = 24, head = 120, foot = 60;
        var content = new SceneObject("Content");
        var (x, y, tallest) = (0f, 0f, 0f);
        foreach (var part in parts)
        {
            // Starts a new row below the tallest part of the last one. The test for x above 0
            // keeps a part that is too wide by itself in the present row, where a break would only
            // leave an empty row above it.
            if (x + part.Size.X > inner && x > 0)
                (x, y, tallest) = (0, y + tallest + gap, 0);
            // x and y are the left and top edges of the part, with y counted downwards, while At
            // takes its middle with x from the centre of the row. A part of 288 by 76 at x 312 and
            // y 0 lands at -4 and -38.
            content.Children.Add(part.At(x + part.Size.X / 2 - inner / 2, -y - part.Size.Y / 2));
            x += part.Size.X + gap;
            tallest = MathF.Max(tallest, part.Size.Y);
        }
        // y is the top of the last row, so the height of that row is still to be added. A single
        // row 110 high gives 120 + 0 + 110 + 60 = 290.
        var height = head + y + tallest + foot;
        var section = Kit.Board("panel", 1020, height);
        // Places are measured from the middle of the board, so its top is at half the height: with
        // 290, the title is at 75 and the content starts at 25.
        section.Children.Add(Kit.Label(name, 52, 900).At(0, height / 2 - 70));
        section.Children.Add(content.At(0, height / 2 - head));
        return section;
    }

    private static SceneObject Open(string name, Action open) => Kit.WideButton(Kit.ButtonColor.Blue, Kit.Label(name, 44, 240), open, 290, 110);

    private static SceneObject Off(SceneObject button)
    {
        // Returns the same button, so that the call can stand inside a list of parts.
        button.Get<Button>()!.Interactable = false;
        return button;
    }

    private static void Nothing() { }
}
