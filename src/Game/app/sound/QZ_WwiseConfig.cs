/*
 * Builds two lookup tables when the class is initialised: the package of each bank and the bank
 * event name of each event type. An event's name comes from the irregular table if it has an entry
 * there, and otherwise from its enum name by RegularName. WwiseAudioManager reads the tables for
 * GetEventByType, HasPack and its bank states, while the two load methods here hand a bank back to
 * that manager.
 */
using EventType = WwiseAudioManager.EventType;

/// <summary>The sound banks, and a bank event's name for each event type. No sound is played by these names: a recipe is named like its event type.</summary>
public static class QZ_WwiseConfig
{
    /// <summary>
    /// These get no entry in TypeToEventName, so GetEventByType returns null for them.
    /// </summary>
    private static readonly HashSet<EventType> nameless =
    [
        EventType.LightningStart, EventType.GoldObtain, EventType.UIButtonCannotClick, EventType.UIDiamondPurchase,
        EventType.Depreciate_Grass, EventType.None,
    ];

    /// <summary>
    /// Names that RegularName would get wrong: CrackerPop would become Play_SFX_crackerPop, but the
    /// table gives Play_SFX_cracker. Several types may share one name, as Match3Counter and
    /// CollectPizza do, so the table can't be turned round into one type per name.
    /// </summary>
    private static readonly Dictionary<EventType, string> irregular = new()
    {
        [EventType.PlayMainBgm] = "Play_Main_BGM",
        [EventType.PlayMatchBgm] = "Play_Match_BGM_Container",
        [EventType.StopMainBgm] = "Stop_Main_BGM",
        [EventType.StopMatchBgm] = "Stop_Match_BGM_Container",
        [EventType.PauseMainBgm] = "Pause_Main_BGM",
        [EventType.PauseMatchBgm] = "Pause_Match_BGM_Container",
        [EventType.ResumeMainBgm] = "Resume_Main_BGM",
        [EventType.ResumeMatchBgm] = "Resume_Match_BGM_Container",
        [EventType.PauseBgm] = "Pause_Music",
        [EventType.ResumeBgm] = "Resume_Music",
        [EventType.StopBgm] = "Stop_Music",
        [EventType.Mute] = "Mute_Sound",
        [EventType.UnMute] = "UnMute_Sound",
        [EventType.StopPuzzleSFX] = "Stop_SFX",
        [EventType.Match3Counter] = "Play_SFX_generalCollect",
        [EventType.Match3Counter2] = "Play_SFX_generalCollect01",
        [EventType.Match3Counter3] = "Play_SFX_generalCollect02",
        [EventType.ResetGeneralCollect] = "Reset_Playlist_SFX_generalCollect",
        [EventType.CollectPizza] = "Play_SFX_generalCollect",
        [EventType.TaskAppear] = "Play_UI_newQuest",
        [EventType.TaskDisAppear] = "Play_UI_questDisappear",
        [EventType.NewQuest] = "Play_UI_newQuest",
        [EventType.QuestDisappear] = "Play_UI_questDisappear",
        [EventType.ClickPhoto] = "Play_UI_bonusToPhoto",
        [EventType.bonusToPhoto] = "Play_UI_bonusToPhoto",
        [EventType.UIAdvanceButtonClick] = "",
        [EventType.LevelStart] = "Play_Stingers_Match3",
        [EventType.Login] = "Play_Stinger_title",
        [EventType.UI_Login] = "Play_UI_Login_SFX",
        [EventType.SceneSwitch] = "Play_SFX_Scene_Switch",
        [EventType.Wind] = "Play_SFX_wind",
        [EventType.WindEnd] = "Break_SFX_wind",
        [EventType.StopWallPaper] = "Stop_SFX_wallpaper",
        [EventType.StopStarGuide] = "Stop_UI_StarGuide",
        [EventType.StopHeartRecoverLoop] = "Stop_UI_HeartRecover_Loop",
        [EventType.ChainPop] = "Play_SFX_chain",
        [EventType.CrackerPop] = "Play_SFX_cracker",
        [EventType.PopHoney] = "Play_SFX_removeHoney",
        [EventType.CollectJuice] = "Play_SFX_juice",
        [EventType.WaterDropClick] = "Play_SFX_bubbleClick",
        [EventType.LauncherPop] = "Play_SFX_bubbleMachine_Rise",
        [EventType.LaunchWaterDrop] = "Play_SFX_spitBubbles",
        [EventType.WaterDropPop] = "Play_SFX_bubbleCrush",
        [EventType.GrassPop] = "Play_SFX_carpetSpread",
        [EventType.CrackerPop1] = "Play_SFX_bloosom_first_eliminate",
        [EventType.CrackerPop2] = "Play_SFX_bloosom_second_eliminate",
        [EventType.CrackerPop3] = "Play_SFX_bloosom_third_eliminate",
        [EventType.CrackerPop4] = "Play_SFX_bloosom_forth_eliminate",
        [EventType.PCornBoxHurt] = "Play_SFX_popcorn1",
        [EventType.PCornBoxPop] = "Play_SFX_popcorn2",
        [EventType.PCornBarHurt] = "Play_SFX_popcorn3",
        [EventType.PCornBarPop] = "Play_SFX_popcorn4",
        [EventType.PopCornPop] = "Play_SFX_popcorn5",
        [EventType.RockDog] = "Play_SFX_Stone",
        [EventType.JigsawHit] = "Play_SFX_Tile_Hit",
        [EventType.JigsawMove] = "Play_SFX_Tile_Move",
        [EventType.JigsawErase] = "Play_SFX_Tile_Erase",
        [EventType.UiFlowerStar] = "UI_FlowerStar",
        [EventType.FurnitureSelect_Open] = "Play_FurnitureSelect_Open",
        [EventType.Play_Main_Unlock_Hawaii] = "Play_Main_Unlock_Hawaii",
        [EventType.Play_SuccessNode_Gift_Hawaii] = "Play_SuccessNode_Gift_Hawaii",
        [EventType.GoldFly] = "Play_UI_goldFly",
        [EventType.LevelWin] = "Play_Stingers_winLevel",
    };

    /// <summary>
    /// Order and spelling both matter. LeaveConstruct unloads the run from Lobby to Gym by value,
    /// so a bank placed between them is unloaded too. Each name also serves as the package name and
    /// is what the string overloads of the manager parse. Count marks the end and gets no package
    /// or state.
    /// </summary>
    public enum BankName
    {
        Global, Main, Match, Lobby, Livingroom, Kitchen, Lounge, Garden, Gym, HawaiiTrip, Rocket, SafeBox, HawaiiTrip_02, Count,
    }

    /// <summary>The package of each bank; the global one is always there.</summary>
    public static IReadOnlyDictionary<BankName, string> PackageInRemote { get; } = Enum.GetValues<BankName>()
        .Where(bank => bank != BankName.Count)
        .ToDictionary(bank => bank, bank => bank == BankName.Global ? "" : $"{bank}");

    /// <summary>
    /// Static initialisers run in textual order, so nameless and irregular must stay above this
    /// property; below it they would still be null when it is built.
    /// </summary>
    public static IReadOnlyDictionary<EventType, string> TypeToEventName { get; } = Enum.GetValues<EventType>()
        .Where(type => !nameless.Contains(type))
        .ToDictionary(type => type, type => irregular.GetValueOrDefault(type) ?? RegularName($"{type}"));

    /// <summary>
    /// Has no effect until InitBankState has run, because the manager ignores a bank without a
    /// state.
    /// </summary>
    public static void TryLoadIt(BankName bankName) => WwiseAudioManager.Instance.TryToLoadBank(bankName);

    public static void TryUnLoadIt(BankName bankName) => WwiseAudioManager.Instance.TryToUnloadBank(bankName);

    /// <summary>
    /// UIPanelIn gives Play_UI_panelIn, UI_hint loses its underscore too and gives Play_UI_hint,
    /// and LightBulb gives Play_SFX_lightBulb. The test for UI heeds case, so a name that starts
    /// with Ui takes the second branch.
    /// </summary>
    private static string RegularName(string type) => type.StartsWith("UI")
        ? $"Play_UI_{LowerFirst(type[2..].TrimStart('_'))}"
        : $"Play_SFX_{LowerFirst(type)}";

    private static string LowerFirst(string word) => char.ToLowerInvariant(word[0]) + word[1..];
}
