/// <summary>The logo of the loading screen. Without a logo nothing here does anything.</summary>
public sealed class VZ_UILoadingTheme : Component
{
    public const string DefaultLogoPath = "UI/map/Board";

    /// <summary>The triggers of a logo: it sways, drops in, fades.</summary>
    public const string Normal = "Normal", Appear = "Appear", Hide = "Hide";

    private const float DropTime = 0.6f, HideTime = 0.3f;

    public SceneObject? logo { get; private set; }
    public string LogoPath { get; init; } = DefaultLogoPath;

    public static SceneObject Template()
    {
        var logo = Logo();
        return new SceneObject("Theme") { Components = { new VZ_UILoadingTheme { logo = logo } }, Children = { logo } };
    }

    public static SceneObject Logo() => new("Board")
    {
        Components =
        {
            new CanvasGroup(),
            new Animator
            {
                States =
                {
                    new Clip(Normal, 4, loop: true).Turn("Sign", (0, 0), (1, 1.2f), (3, -1.2f), (4, 0)),
                    new Clip(Appear, DropTime).Y("Sign", (0, 620), (0.3f, -36), (0.45f, 14), (DropTime, 0)),
                    new Clip(Hide, HideTime).Fade("", (0, 1), (HideTime, 0)),
                },
                Transitions =
                {
                    new(null, Normal) { When = Normal }, new(null, Appear) { When = Appear }, new(null, Hide) { When = Hide }, new(Appear, Normal),
                },
            },
        },
        Children = { Fairground.Sign() },
    };

    /// <summary>Builds the logo anew.</summary>
    public void InitView()
    {
        logo?.Destroy();
        logo = VZ_GameAssetManager.LoadPrefab(LogoPath)?.Invoke();
        logo?.SetParent(Object, keepWorld: false);
        SetThemeTrigger(Normal);
    }

    public void GotoGameScene() => SetThemeTrigger(Hide);

    /// <summary>A hidden logo hears nothing: it would act on the trigger whenever it is next shown.</summary>
    public void SetThemeTrigger(string name)
    {
        if (logo is { ActiveInTree: true })
            logo.Get<Animator>()?.SetTrigger(name);
    }

    public void RegisterButtonCall() { }
}
