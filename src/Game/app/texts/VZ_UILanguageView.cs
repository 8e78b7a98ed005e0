/// <summary>Lets the player choose the language. The map is built anew in it.</summary>
public sealed class VZ_UILanguageView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_LanguageView";

    public required VZ_UILanguageChangeButton _Language_EN { get; init; }
    public required VZ_UILanguageChangeButton _Language_ID { get; init; }

    public static SceneObject Template()
    {
        // Declared ahead because the pieces need each other: the panel's closing action refers to
        // the view, and the view takes its buttons from the panel's content. The lambda captures
        // the variable, not its value, so it finds the view that is assigned below.
        VZ_UILanguageView? view = null;
        SceneObject english = Choice("icon-lang-en", "English"), indonesian = Choice("icon-lang-id", "Bahasa Indonesia");
        var panel = PopupFrame.Panel(860, 680, PopupFrame.Title(LanguageEnum.UI_Title_Language), () => view!.Close(),
            english.At(0, 100), indonesian.At(0, -130));
        view = new VZ_UILanguageView
        {
            _Language_EN = english.Get<VZ_UILanguageChangeButton>()!,
            _Language_ID = indonesian.Get<VZ_UILanguageChangeButton>()!,
        };
        return PopupFrame.Around(view, panel);
    }

    public override void Show()
    {
        base.Show();
        // Gives both buttons their view and code before a tap can reach SwitchLanguage through
        // them.
        InitView();
    }

    public void InitView()
    {
        _Language_EN.Init(this, LanguageCode.EN);
        _Language_ID.Init(this, LanguageCode.ID);
    }

    public void SwitchLanguage(LanguageCode code)
    {
        // Choosing the language already in use changes nothing and leaves the view open.
        if (code == TranslateManager.Instance.CurrentLanguage)
            return;
        TranslateManager.Instance.ChangeLanguage(code);
        VZ_UIManager.Instance.ClearPanel();
        // Set before LoadLoading, so that the flag already holds when the loading begins.
        VZ_UILoadLevelManager.Instance.bLoadByLanguage = true;
        VZ_UILoadLevelManager.LoadLoading();
    }

    private static SceneObject Choice(string icon, string name)
    {
        var choice = new VZ_UILanguageChangeButton();
        var content = new SceneObject("Content") { Children = { Kit.Picture(icon, 1.1f).At(-230, 0), Kit.Label(name, 54, 400).At(60, 0) } };
        var button = Kit.WideButton(Kit.ButtonColor.Blue, content, choice.OnSwitch, 660, 180);
        // Template finds the component on the button's own object through Get, so it has to be
        // added here and not to the content.
        button.Components.Add(choice);
        return button;
    }
}
