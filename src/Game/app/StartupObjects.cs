/// <summary>
/// The objects that live as long as the game and that everything else counts on: tuning values, sound, and the layers of the
/// panels.
/// </summary>
public static class StartupObjects
{
    private static readonly PerHost<bool> made = new();

    /// <summary>Makes them once. Every scene that may be the first one calls it.</summary>
    public static void Create()
    {
        if (made.Value)
            return;
        made.Value = true;
        var scenes = Host.Current.Scenes;
        scenes.Add(Globals());
        scenes.Add(Sound());
        scenes.Add(Panels());
    }

    private static SceneObject Globals() => new("OsgarGlobals")
    {
        Components =
        {
            new VZ_OsgarGlobals
            {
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
