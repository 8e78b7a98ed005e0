/// <summary>
/// Times, sizes and curves of the puzzle's motions. The template sets the values; what stands here holds for those it
/// leaves out.
/// </summary>
public sealed class QZ_SwitchConfiguration : RuntimeSingleton<QZ_SwitchConfiguration>
{
    // Swaps.
    public float SwitchGoAniDuration = 0.3f;
    /// <summary>
    /// Kept apart from SwitchGoAniDuration, so changing one leaves the other as it was. With both
    /// defaults, a swap that goes there and back moves for 0.3 + 0.3 = 0.6.
    /// </summary>
    public float SwitchBackAniDuration = 0.3f;
    public float SwitchScaleSrc = 1.2f;
    public float SwitchScaleDst = 0.8f;
    public float DragXMinDistance = 50;
    public float DragYMinDistance = 50;
    /// <summary>
    /// Like the other curves here, this starts as an object and not as null, so a reader has
    /// something to ask even when the template leaves it out.
    /// </summary>
    public Curve SpeedCurveSrc = new();
    public Curve SpeedCurveDst = new();
    public float CannotSwitchBounceTime = 0.2f;
    /// <summary>
    /// Has no initial value, so it stands at zero on each axis until the template sets it, unlike
    /// the time above and the curve below.
    /// </summary>
    public Vector3 CannotSwitchBounceScale;
    public Curve CannotSwitchBounceCurve = new();
    public float SelectBoxDuration = 1.5f;
    public float SelectBoxDurationForItem = 1.5f;
    public bool FreeSwitch;

    // Pops.
    public float TimeScale = 1;
    /// <summary>
    /// Nothing links this to the other times here that also start at 0.3. A change of pace for all
    /// pops has to be made in each of them.
    /// </summary>
    public float EliminateTime = 0.3f;
    public float EliminateEndScale = 0.25f;
    public Curve EliminateScaleCurve = new();
    public float EliminateDelayBeforeFade = 0.2f;
    public float EliminateTimeForTargetNode = 0.3f;
    public float EliminateDefaultTime = 0.3f;
    public float EliminateTimeForMergeItem = 0.3f;

    // Hints.
    public float IndicatedTime = 5;
    public float HintTime = 1.5f;
    public float HintSwitchMoveDistance = 10;
    public float HintSwitchMaxScale = 1.3f;
    public float HintStaticMaxRotateAngle = 5;
    public Curve HintSwitchMoveCurve = new();
    public Curve HintSwitchScaleCurve = new();
    public Curve HintStaticRotateCurve = new();

    // Effects.
    public float ThunderSpeed = 0.1f;
    public float ThunderDelay = 1;
    public int ThunderLoopTime = 3;
    public float OutlineFadeTime = 0.5f;
    public float TwistTotalTime = 0.4f;
    public float TwistUnMoveTime = 0.2f;
    /// <summary>
    /// Starts empty and not null, because GetTwistProperty searches it without a check. While it is
    /// empty, that search gives null for each direction.
    /// </summary>
    public TwistProperty[] twistProperty = [];
    public float MergeStartScale = 0.4f;
    public float MergeMaxScale = 1.2f;
    /// <summary>
    /// The rise and the fall back are set separately; by default they add up to 0.25 + 0.05 = 0.3.
    /// </summary>
    public float MergeTimeFromStartToMax = 0.25f;
    public float MergeTimeFromMaxToOne = 0.05f;
    public float ItemGenerationDuration = 0.4f;
    public float ItemGenerationMaxScale = 2;
    public Curve ItemGenerationCurve = new();
    public float HVScale = 2;
    public float HVTime = 0.5f;
    public Curve HVCurve = new();
    public float HighlightTime = 1;
    public Curve ExtraImageAlphaCurve = new();
    public Curve ExtraImageAlphaCurve1 = new();

    // Flights to the target icons. Distances of the bends are in world units.
    public float CollectTargetTime = 0.5f;
    public float BezierControlDisX = 10;
    public float BezierControlDisY = 10;
    public int CurvePointCount = 100;
    public int CurvePointLittleCount = 20;
    public float CollectRotateAngle = -45;
    public Curve CollectTargetDisCurve = new();
    public Curve CollectTargetScaleCurve = new();
    public Curve CollectTargetRotateCurve = new();
    public Curve CollectTargetZCurve = new();
    public Curve CreateWaterDropCurve = new();

    // Shadows.
    public float ShadowBaseZ = 3500;
    public float ShadowManOffsetZ = 100;
    public float ShadowOffsetXRate = 0.01f;
    /// <summary>
    /// The sign is opposite to that of the X rate, so equal factors give offsets of opposite sign
    /// on the two axes. Keep the sign when changing the size.
    /// </summary>
    public float ShadowOffsetYRate = -0.02f;

    // The reshuffle.
    public float ReShuffleInTime = 0.5f;
    public float ReShuffleWaitTime = 0.5f;
    public float ReShuffleOutTime = 0.5f;
    public float ReShuffleRotate = 45;
    public float ReShuffleFadeAlpha = 0.5f;
    public float ReShuffleScaleY = 0.65f;
    public float ReShuffleControlDis = 10;
    public float ReShufflePanelTime = 5;
    public Curve ReShuffleMoveCurve = new();
    public Curve ReShuffleRotateCurve = new();

    // Obstacles and what flies out of them.
    public float PopsicleIdleTime = 0.8f;
    public float PopsicleMaxScale = 2;
    public float PopsicleMinScale = 1;
    public float PaintBezierControlDisX = 10;
    public float PaintBezierControlDisY = 10;
    public float PaintFlyTime = 0.5f;
    public float BubbleFlyTime = 0.5f;
    /// <summary>
    /// Stands at 0 unless the template sets it, while the Y distance starts at 4: by default the
    /// bend has a Y part only.
    /// </summary>
    public float BubbleBezierControlDisX;
    public float BubbleBezierControlDisY = 4;
    public float PopCornFlyTime = 0.5f;
    public float PopCornBezierControlDisX;
    public float PopCornBezierControlDisY = 4;
    public Vector3 PopCornGenerateOffset;
    public float JupiterPopDelay = 0.5f;
    public float JupiterPopGap = 0.2f;

    // Music.
    public int SwtichBGMTriggerCount = 4;
    public int CheckTurn = 2;
    public int KeepBGMNodeCount = 5;
    public int KeepBGMItemCount = 1;

    /// <summary>The wait before the final pop.</summary>
    public float FinalPopDelay = 0.5f;

    /// <summary>
    /// Searches from the front and returns the first entry with that direction, so a second one for
    /// the same direction is never reached. Without a match the result is null, which callers must
    /// handle. The entry is the shared object itself: writing to its corners changes it for later
    /// callers too.
    /// </summary>
    public TwistProperty? GetTwistProperty(TwistDirection direction) =>
        Array.Find(twistProperty, property => property.direction == direction);

    /// <summary>
    /// Numbered by position, from UpDown = 0 to Center = 6. A value put in between shifts those
    /// after it, which matters wherever a direction is kept as a number.
    /// </summary>
    public enum TwistDirection { UpDown, LeftRight, LeftUp, RightUp, LeftDown, RightDown, Center }

    /// <summary>How far each corner of an image moves when it is twisted.</summary>
    public sealed class TwistProperty
    {
        /// <summary>
        /// An entry that does not set this counts as UpDown, the value at 0, and can hide a real
        /// UpDown entry that stands behind it.
        /// </summary>
        public TwistDirection direction;
        /// <summary>
        /// Corners that are not set hold zero, which means no movement for them.
        /// </summary>
        public Vector2 leftDown, rightDown, rightTop, leftTop;
    }
}
