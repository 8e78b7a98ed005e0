/// <summary>
/// The puzzle asks for sounds by event. Each plays the effect of its own name; some names are commands or have no sound
/// and stay silent.
/// </summary>
public sealed partial class WwiseAudioManager
{
    /// <summary>
    /// PostEvent uses the value as an index into the array of enum names, so values must run from 0
    /// without gaps, and two members must not share one. A member's name is the clip name it asks
    /// for, compared exactly, so renaming one changes its sound and may change its bank event name.
    /// </summary>
    public enum EventType
    {
        /// <summary>
        /// With a count, ElementMatch climbs this row: 0 and 1 play ElementMatch, 2 plays
        /// ElementMatch2, and 8 or more play ElementMatch8.
        /// </summary>
        ElementTap, ElementFall, ElementMatch, ElementMatch2, ElementMatch3, ElementMatch4, ElementMatch5,
        ElementMatch6, ElementMatch7, ElementMatch8, ElementNoMatch, ElementToWall, LineBombCombo, PaperPlaneFly,
        PaperPlaneHit, RocketExplosion, BombExplosion, LineLineCombo, BombBombCombo, FlightFlightCombo,
        LightningLightningCombo, LightningStart, LightningSpin, LightningBlast, PlayMainBgm, PlayMatchBgm,
        /// <summary>
        /// PostEvent treats a command like any effect and only looks for a clip of that name, so
        /// Mute doesn't touch the player's switches.
        /// </summary>
        StopMainBgm, StopMatchBgm, Mute, UnMute, PauseBgm, ResumeBgm, ReshuffleAppear, Reshuffle,
        StartBonusReplace, StartBonusFlight, Match3Counter, Match3GoalComplete, HammerHit, GoldFly, LastGold,
        StarFly, BonusCreate, BonusMove, GoldCollection, StarAppear, BalanceCelebration, GoldObtain, TargetAppear,
        TargetDisappear, BuyMoves, WoodenBox, ClickWoodenBox, ClickChain, ClickCracker, ClickJuice, ClickPizza,
        ClickHoney, ChainPop, CrackerPop, CollectJuice, CollectPizza, SpreadHoney, PopHoney, ClickBulb, LightBulb,
        BulbExplode, PopIce, CollectPopsicle, Teleport, UINormalButtonClick, UIAdvanceButtonClick,
        UICloseButtonClick, UIButtonCannotClick, UIPanelIn, UIPanelOut, UIDiamondPurchase, WallPaperAppear,
        WallPaperDisAppear, SceneSwitch, Depreciate_Grass, Wind, WindEnd, StopPuzzleSFX, LevelWin, LevelStart,
        LevelLose, Login, UI_Login, GoalComplete, TaskComplete, TaskSchedule, QuestDisappear, NewQuest, GiftOpen,
        JigsawPuzzle, JigsawPuzzleComplete, JigsawPuzzlePopup, JigsawPuzzleToAlbum, ClickFrame, WallPaper,
        StopWallPaper, LastGoldStar, SpecialObtain, StarsConsume, FurnitureChange, StarGuide, UI_BGM,
        buttonClick_high, UI_hint, noMoreMoves, bonusToPhoto, StopStarGuide, SFX_mailDeliver, Match3Counter2,
        /// <summary>
        /// The last step of the Match3Counter row, for counts of 3 and more.
        /// </summary>
        Match3Counter3, ResetGeneralCollect, UI_goldPurchase, FrameObtain, JuiceObtain, LastPizzaObtain,
        PizzaObtain, StarObtain, ClickBuilding, lastBonusGoldCollect, BigHammerHit, ExchangeHandClick,
        ExchangeHand, JellyPop, JellyClick, TaskAppear, TaskDisAppear, SwitchPage, ColorChange,
        ClickLockedOutdoor, ClickLockedIndoor, ResumeMainBgm, ResumeMatchBgm, PauseMainBgm, PauseMatchBgm,
        WaterDropClick, LauncherPop, LaunchWaterDrop, WaterDropPop, GrassPop, UI_Pack, Drone2D, Drone3D,
        PhotoSlide, ClickPhoto, GainPhoto, CheckMark, HeartRecoverLoop, StopHeartRecoverLoop, FoodBagPop1,
        FoodBagPop2, CherryPop, CrackerPop1, CrackerPop2, CrackerPop3, CrackerPop4, BrickPop, DropBoxStartDrop,
        PaintBoxColor, PaintBoxPop, MusicBox1, MusicBox2, MusicBox3, SFX_ComicBrainPic, SFX_ComicSwitch,
        SFX_TaskReward, RockDog, JigsawHit, JigsawMove, JigsawErase, WaterJellyClear, WaterJellyExtend,
        PCornBoxHurt, PCornBoxPop, PCornBarHurt, PCornBarPop, PopCornPop, StopBgm, PlayUiRopeClose,
        /// <summary>
        /// UiFlowerStar and FurnitureSelect_Open have their bank names in the irregular table,
        /// since the regular rule would put Play_SFX_ in front.
        /// </summary>
        PlayUiRopeOpen, PlayUiCloud, FurnitureSelect_Open, UiFlowerStar, Play_Main_Unlock_Hawaii,
        /// <summary>
        /// Has a value and a name like the others, so posting it merely looks for an effect called
        /// None.
        /// </summary>
        Play_SuccessNode_Gift_Hawaii, None,
    }
}
