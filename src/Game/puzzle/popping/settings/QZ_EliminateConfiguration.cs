/// <summary>
/// The timings of pops, items and the bonus at the end, and what everything scores. The template sets the values;
/// what stands here holds for those it leaves out.
/// </summary>
public sealed class QZ_EliminateConfiguration : RuntimeSingleton<QZ_EliminateConfiguration>
{
    // The push that a pop gives to its neighbours.
    public float TotalBlastTime = 0.3f;
    public float TotalSwingDistance = 100;
    public Vector3 BlastMaxRotation = new(0, 0, 20);
    public float DelayBeforeBlastFade = 0.27f;
    public float BlastUnpopTime = 0.4f;
    public float BlastUnpopPullDis = 10;
    public Curve BlastPostionCurve = new();
    public Curve BlastScaleCurve = new();
    public Curve BlastUnpopPosCurve = new();
    public BlastProperty[] blastProperty = [];

    /// <summary>One row for each pattern. The first one also serves every name that has none.</summary>
    public EliminateProperty[] eliProperty = [];

    // Paper planes.
    public Sprite? PlaneNormalSprite;
    public Sprite? PlanePoppingSprite;
    public Vector3 PlanePoppingScale;
    public float PlanePoppingScaleDuration;
    public Curve PlanePoppingCurve = new();
    public float HitDelayTime = 0.1f;
    public float PlaneStayDelay = 0.1f;
    public float HitTargetHintDelay;
    public float OriginalAngle = 30;
    public float OriginalRidius = 50;
    public float FlyDelay = 2;
    public float FlyDuration = 2;
    public float FlyControlAngle = 10;
    public float FlyControDistance = 10;
    public float FlyControProssibility = 0.5f;
    public int FlyLineCount = 100;
    public float MinFlyBendFactor = 0.5f;
    public float MaxFlyBendFactor = 1;
    public Curve FlyCurve = new();
    public Curve FlyProgressCurve = new();
    public List<Vector2> ControlPoint = [new(0.33f, 50), new(0.33f, 50)];

    public float GrassAnimationTime = 0.3f;
    public float WallPaperMoveOneBlockTime = 0.3f;
    public float WallPaperFadeOutTime = 0.5f;
    public Curve WallPaperFadeOutCurve = new();

    public ItemAllEffectPropery ItemAllEffectProperty = new();
    public ItemLineEffectProperty LineEffectProperty = new();
    public float[] EFFCrackerDisappearDelay = [];

    /// <summary>A line gains speed by this factor with each cell.</summary>
    public float LineSpeedAccelerate = 1.1f;
    public float AreaPopEffectDelay = 0.3f;
    public float FoamLeaveBlockDelay = 0.3f;
    public float LineDestroyDelay = 1;
    public Curve WaterDropCurve = new();

    public float JigsawBoardScale = 1.5f;
    public float JigsawBoardPopDelay = 1;
    public int JigsawBoardHighlight = 50;

    public float SpreadingIceDuration = 0.4f;
    public float BubbleWaitMin = 0.25f;
    public float BubbleWaitMax = 0.45f;
    public float BubbleMoveDuration = 0.3f;
    public float SpreadingIceFXDelay = 1;

    public float SuperGunShootInterval = 0.15f;
    public float SuperGunBubbleGenerateInterval = 0.1f;
    public float SuperGunBubbleGenerateDelay = 0.016f;
    public float SuperGunChangeTargetInterval = 0.3333f;
    public float SuperGunChangeTargetDelay = 0.1667f;

    /// <summary>Added to each score for every item popped in the same turn.</summary>
    public int NodeScoreAcc;
    public int LastBonusStep;
    public int LastBonusStepGuess;
    public List<NodeScore> NodeScoreForType = [];

    public float LastBonusCollectTime = 0.5f;
    public float LastBonusStepInterval = 0.05f;
    public int LastBonusCoinNumber = 10;
    public int LastBonusCoinValue = 10;
    public int CurvePointCount = 10;
    public float BezierControlDisX = 10;
    public float BezierControlDisY = 10;
    public float LastBonusAnimationDelay = 1;
    public int BonusCoinLimit = 100;

    public void GetEliminateProperty(string name, out float stepDelay, out float delayBeforePop, out float delayBeforeUnlock)
    {
        var row = Find(eliProperty, name, static (row, name) => row.name == name);
        (stepDelay, delayBeforePop, delayBeforeUnlock) = (row.delayByBlock, row.delayBeforeEli, row.unlockDelay);
    }

    public void GetBlastProperty(string name, out float externalForceDis, out float externalForceReduceRate)
    {
        var row = blastProperty.Length == 0
            ? new BlastProperty(name, 50, 1)
            : Find(blastProperty, name, static (row, name) => row.name == name);
        (externalForceDis, externalForceReduceRate) = (row.forceDistance, row.forceReduceRate);
    }

    private static T Find<T>(T[] rows, string name, Func<T, string, bool> isNamed) where T : struct
    {
        foreach (var row in rows)
            if (isNamed(row, name))
                return row;
        return rows.Length > 0 ? rows[0] : default;
    }

    /// <param name="name">The pattern whose pops it times.</param>
    /// <param name="delayByBlock">Seconds from one cell to the next.</param>
    /// <param name="delayBeforeEli">Seconds before the first cell is hit.</param>
    /// <param name="unlockDelay">When a cell is free again, counted from the same start.</param>
    public readonly record struct EliminateProperty(string name, float delayByBlock, float delayBeforeEli, float unlockDelay);

    public readonly record struct BlastProperty(string name, float forceDistance, float forceReduceRate);

    /// <summary>What a destroyed node or layer scores.</summary>
    public readonly record struct NodeScore(NodeType nodeType, PopableElementType popableType, int score);

    /// <summary>The colour ball and its rays.</summary>
    public sealed class ItemAllEffectPropery
    {
        public float WaitDelay = 0.5f;
        public float WaitRay = 0.2f;
        public float RaySpeed = 15;
        public float RayDelay = 0.04f;
        public float RayDoneDelay = 0.3f;
        public float RayBeyondTargetDis = 10;
        public Vector3 NodeOffset = new(0, 20, 0);
        public float NodeOffsetTime = 0.1f;
        public Vector3 NodeOffsetRotate = new(0, 0, -10);
        public float NodeOffsetRotateTime = 0.1f;
        public float NodePopDelay = 0.12f;
        public float AllOtherItemScaleTime = 0.1f;
        public float AllOtherItemMaxScale = 1.3f;
        public Curve AllOtherItemScaleCurve = new();
        public float PopDelay = 0.05f;
        public float ALLALLSwitchTime = 1.4f;
    }

    /// <summary>Rockets together with a bomb, a plane or another rocket.</summary>
    public sealed class ItemLineEffectProperty
    {
        public float LineAreaHorizontalDelay = 0.5f;
        public float LineAreaVerticalDelay = 0.85f;
        public float LineAreaDelayBeforeMissileAppear = 0.1f;
        public float LineAreaDelayBetweenLine = 0.02f;
        public float LineLineDelayBeforeMissileAppear = 0.7f;
    }
}
