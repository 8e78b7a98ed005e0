/*
 * Draws an image as a quad whose corners move, during a timed twist, towards targets that the
 * configuration holds for the direction of the trigger. StartTwist picks the targets and starts a
 * coroutine, which does no more than advance _morphProcess and run the callback; Draw turns that
 * time into corners. A twist that ends by itself leaves the time where it is, so the image stays
 * pulled until StopTwist sets it back to zero.
 */
using TamselFramework;
using TwistDirection = QZ_SwitchConfiguration.TwistDirection;

/// <summary>An image whose corners can be pulled away from whatever pushes it.</summary>
public sealed class QZ_MorphImage : Image
{
    private DrumoCoroutineIndex? _twistCoroutine;
    private float _morphProcess;
    private QZ_SwitchConfiguration.TwistProperty? _targets;

    private static QZ_SwitchConfiguration Config => QZ_SwitchConfiguration.Instance;

    /// <summary>Where the trigger lies as seen from the node.</summary>
    public static TwistDirection GetDirection(FastVector2Int nodeCoord, FastVector2Int triggerCoord)
    {
        if (nodeCoord.x == triggerCoord.x)
            return nodeCoord.y == triggerCoord.y ? TwistDirection.Center : TwistDirection.UpDown;
        if (nodeCoord.y == triggerCoord.y)
            return TwistDirection.LeftRight;
        // Equal coordinates have returned above, so both differ here. Node (2, 3) and trigger (4,
        // 1) give (true, true), thus LeftUp.
        return (nodeCoord.x < triggerCoord.x, nodeCoord.y >= triggerCoord.y) switch
        {
            (true, true) => TwistDirection.LeftUp,
            (true, false) => TwistDirection.LeftDown,
            (false, true) => TwistDirection.RightUp,
            _ => TwistDirection.RightDown,
        };
    }

    /// <summary>Starts on the puzzle clock, unless one runs or the direction has no twist.</summary>
    /// <param name="callback">Runs once, when the image begins to show that it moves.</param>
    public bool StartTwist(FastVector2Int nodeCoord, FastVector2Int triggerCoord, Callback? callback)
    {
        var twist = Config.GetTwistProperty(GetDirection(nodeCoord, triggerCoord));
        // A refused start leaves a running twist and its targets as they are, and the callback
        // isn't kept.
        if (_twistCoroutine != null || twist == null)
        {
            Host.Current.Log.Warning("start twist fail");
            return false;
        }
        (_targets, _morphProcess) = (twist, 0);
        _twistCoroutine = DrumoCoroutine.Instance.StartCoroutine(Twist(callback));
        return true;
    }

    public void StopTwist()
    {
        // Zero brings back the plain drawing. A twist stopped before TwistUnMoveTime has passed
        // doesn't run its callback.
        _morphProcess = 0;
        if (_twistCoroutine != null)
            DrumoCoroutine.Instance.StopCoroutine(_twistCoroutine);
        _twistCoroutine = null;
    }

    protected override void Draw(Painter painter)
    {
        if (_morphProcess < 0.001f || _targets == null || Sprite == null)
        {
            base.Draw(painter);
            return;
        }
        var (min, max) = (Area.Min, Area.Max);
        // The last step of the coroutine goes past the total, so the share is clamped: 0.51 of 0.5
        // seconds counts as 1.
        var part = Math.Clamp(_morphProcess / Config.TwistTotalTime, 0, 1);
        painter.Quad(Sprite, Pull(min, _targets.leftDown), Pull(new(min.X, max.Y), _targets.leftTop), Pull(max, _targets.rightTop),
            Pull(new(max.X, min.Y), _targets.rightDown), Sprite.UvMin, Sprite.UvMax, Color);

        // Scales the corner about the origin of its coordinates and ignores the sign of the scale.
        // Corner (10, -20) with scale (-1.2, 1.1) aims at (12, -22) and stands at (11, -21) when
        // part is 0.5.
        Vector2 Pull(Vector2 corner, Vector2 scale) => Vector2.Lerp(corner, corner * Vector2.Abs(scale), part);
    }

    private IEnumerator<DrumoWaitForSeconds?> Twist(Callback? callback)
    {
        for (; _morphProcess <= Config.TwistUnMoveTime; _morphProcess += QZ_NerraTimer.deltaTime)
            yield return null;
        callback?.Invoke();
        // Carries on with the same counter, so TwistTotalTime includes the time before the
        // callback.
        for (; _morphProcess <= Config.TwistTotalTime; _morphProcess += QZ_NerraTimer.deltaTime)
            yield return null;
        _twistCoroutine = null;
    }
}
