/// <summary>
/// The objects that live as long as the game and that everything else counts on: tuning values, sound, the layers of the panels, the
/// curtain, the play timer and the notifications.
/// </summary>
public static class StartupObjects
{
    private static readonly PerHost<HashSet<Func<SceneObject>>> made = new(static () => []);

    /// <summary>In the order in which they are made.</summary>
    public static IReadOnlyList<Func<SceneObject>> Templates { get; } = [Globals, Sound, Panels, VZ_UILoadingProgress.Template, PlayTimer, Notifications];

    /// <summary>For scenes that are opened without the game's start-up.</summary>
    public static void Create() => Create(Templates);

    /// <summary>Makes those that have not been made in this run: such a scene may lead to the map, whose first visit asks again.</summary>
    public static void Create(IEnumerable<Func<SceneObject>> templates)
    {
        foreach (var template in templates)
            if (made.Value.Add(template))
                Host.Current.Scenes.Add(template());
    }

    private static SceneObject PlayTimer() => new("PlayingTimer") { Components = { new VZ_PlayingTimer() } };

    private static SceneObject Notifications() => new("Notifications") { Components = { new VZ_NotificationUtility() } };

    private static SceneObject Globals() => new("OsgarGlobals")
    {
        Components =
        {
            new VZ_OsgarGlobals
            {
                // Two switches lie between any two levels, so the curtain loses no time.
                LoadingAnimationDelay = 0.35f,
                LoadingSkeletalInDelay = 0.15f,
                LoadingSkeletalOutDelay = 0,

                maskInAlpha = Kit.Dim,
                // The backdrop leaves together with the popup.
                maskOutDelayTime = 0,
                maskOutTime = 0.3f,
                // The wheel always stops on the wedge that it pays.
                AdSpinTurnToRate = -1,
                defaultUIScaleIn = new Curve { (0, 0), (0.55f, 1.12f), (0.8f, 0.98f), (1, 1) },
                defaultUIEnter = new Curve { (0, 0), (0.7f, 1.02f), (1, 1) },
                defaultUI_YEnter = new Curve { (0, 0), (0.7f, 1.02f), (1, 1) },
                defaultUIClose = new Curve { (0, 0), (0.3f, 0.08f), (1, 1) },
                defaultUI_YClose = new Curve { (0, 0), (0.3f, 0.08f), (1, 1) },
            },
        },
    };

    private static SceneObject Sound()
    {
        AudioSource music = new() { Loop = true }, effects = new(), loop = new() { Loop = true };
        return new SceneObject("GameSoundManager")
        {
            Components =
            {
                music, effects, loop,
                new VZ_GameSoundManager
                {
                    BGMSource = music,
                    FXSource = effects,
                    LoopedFXSource = loop,
                    puzzleBGM = Host.Current.Assets.Clip("music-puzzle"),
                    defaultButtonSoundName = "Button_Effective",
                    defaultButtonCloseSoundName = "Button_Close",
                    openSoundName = "OpenInfo",
                    earnGoldSoundName = "Gold_Gain",
                    earnDiamondSoundName = "Diamond_Gain",
                    earnLifeSoundName = "Heart_Regain",
                    fillLifeSoundName = "Heart_Filled",
                    buySoundName = "Item_Buy",
                },
            },
        };
    }

    private static SceneObject Panels() => new("UIManager")
    {
        IsScreen = true,
        Components = { new VZ_UIManager(), new Canvas { Layer = SortingLayer.PopUpMenu, Order = 0 } },
        Children = { Layer("HiLightLayer"), Layer("TopTipLayer") },
    };

    private static SceneObject Layer(string name) => new(name) { Stretch = 0 };
}
