/// <summary>The templates that tune how the puzzle moves. What they leave out keeps the value of its component.</summary>
public static class PuzzleConfigurations
{
    public static void Register(Templates templates)
    {
        templates.Register(QZ_GameMain.DROPPING_CONFIGURATION, () => With(new QZ_DroppingConfiguration
        {
            // Tiles follow each other closely, and gain speed as something heavy does.
            DroppingInDelay = 0,
            NodeStartVel = 300,
            NodeDropAcc = 3200,
            NodeDropMaxVel = 1700,

            // The bounce ends at 0, so that tiles rest on their cells.
            DitherCurve = new() { (0, 0), (0.35f, 1), (0.7f, -0.3f), (1, 0) },
            WeakenKey = 1,
            DitherDistance = 7,
            DitherTime = 0.2f,
            TeleCurve = new() { (0, 1), (1, 0.1f) },

            // From the middle of a cell to the mark at its border.
            TeleportEnterDistance = 0.6f,
            TeleportLeaveDistance = 0.6f,
            PlayTeleportEnteringDistance = 0.3f,
            PlayTeleportLeavingDistance = 0.3f,
            AlphaFadeIn = Curve.Straight,
            AlphaFadeInDuration = 0.25f,

            // A treat now and then, and never in the way.
            LevelCoinMax = 4,
            CurrentCoinMax = 2,
            CurrentCashMax = 1,
        }));
        templates.Register(QZ_GameMain.ELIMINATE_CONFIGURATION, () => With(EliminateValues.Build()));
        templates.Register(QZ_GameMain.PLANETARGET_CONFIGURATION, () => With(PlaneTargetValues.Build()));
        templates.Register(QZ_GameMain.POWER_CONFIGURATION, () => With(PowerValues.Build()));
        templates.Register(QZ_GameMain.SWITCH_CONFIGURATION, () => With(new QZ_SwitchConfiguration
        {
            // Long enough to see what has popped, short enough not to keep a quick player waiting.
            EliminateDefaultTime = 0.12f,
            EliminateTimeForTargetNode = 0.12f,
            EliminateTimeForMergeItem = 0.05f,
            FinalPopDelay = 0.1f,
            ItemGenerationDuration = 0.25f,
            MergeTimeFromStartToMax = 0.15f,
            ReShuffleMoveCurve = Curve.Straight,
            ReShuffleRotateCurve = new() { (0, 0), (0.5f, 1), (1, 0) },
            ReShufflePanelTime = 0.8f,
            ReShuffleControlDis = 1.5f,
            ItemGenerationCurve = new() { (0, 0), (0.4f, 1), (1, 0) },
            CollectTargetScaleCurve = new() { (0, 0), (0.2f, 0.15f), (1, -0.4f) },
            CollectTargetZCurve = new() { (0, 0) },
            BezierControlDisX = 1.5f,
            BezierControlDisY = 1.5f,
            PaintBezierControlDisX = 150,
            PaintBezierControlDisY = 200,
            EliminateScaleCurve = Curve.Straight,
            HVTime = ItemTimes.TwoRockets,
            HVScale = 3,
            HVCurve = new() { (0, 0), (0.35f, 0.75f), (0.75f, 1.04f), (1, 1) },
            CreateWaterDropCurve = Curve.Straight,
            ExtraImageAlphaCurve1 = new() { (0, 0), (0.08f, 1), (0.3f, 0.6f), (0.54f, 1), (0.77f, 0.6f), (1, 1) },
            ShadowBaseZ = 800,
            ShadowOffsetXRate = 0,
            PopCornGenerateOffset = new(0, 0.4f, 0),
        }));
        templates.Register(QZ_GameMain.DYNAMICDROP_CONFIGURATION, () => With(new QZ_DynamicDropConfiguration()));
    }

    private static SceneObject With(Component configuration) => new() { Components = { configuration } };
}
