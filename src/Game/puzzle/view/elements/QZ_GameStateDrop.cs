using TamselFramework;

/// <summary>
/// What a node throws at another or at a cell: it rises in an arc, then goes after its owner, which may fall meanwhile, and
/// lands. Without a launcher it lands at once.
/// </summary>
public abstract class QZ_GameStateDrop : QZ_GameNerraState
{
    private const float Arrived = 0.0001f;

    private int _popTimer = LogicTimerWorker.INVALID_TIMER_INDEX;

    /// <summary>The view at which it lands.</summary>
    public SceneObject? OwnerTransform;

    protected FlyState _currentFlyStatus { get; set; }

    protected enum FlyState
    {
        NONE = 0,

        /// <summary>In the arc.</summary>
        FLY_NODE_BEZIER = 1,

        /// <summary>After its owner.</summary>
        FLY_NODE_LINE = 2,

        /// <summary>There, and about to land.</summary>
        FLY_DONE = 3,
    }

    public override void Reset(int life)
    {
        Object.Scale = Vector3.One;
        StopFlight();
    }

    public override void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType is InfluenceType.Click or InfluenceType.Wind)
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WaterDropClick);
    }

    /// <summary>Attaches it to the view of its node; false, and it is gone, when there is none.</summary>
    protected bool FindOwner(QZ_NerraNodeInstance? node)
    {
        if (node?.SceneNode is { } view)
        {
            OwnerTransform = view.Object;
            return true;
        }
        GameDebug.LogError("Attach to a null node ");
        Pop(0, null);
        return false;
    }

    /// <summary>Starts at the launcher, small, and flies after a moment.</summary>
    /// <param name="fly">Starts the arc, whose end it reports.</param>
    protected void Launch(SceneObject? launcher, float scale, float delay, Action<Callback> fly)
    {
        if (launcher == null)
        {
            _currentFlyStatus = FlyState.FLY_DONE;
            Object.Scale = Vector3.One;
            return;
        }
        Object.Scale = new Vector3(scale);
        Object.WorldPosition = launcher.WorldPosition;
        _popTimer = After(delay, () =>
        {
            _popTimer = LogicTimerWorker.INVALID_TIMER_INDEX;
            if (_currentFlyStatus != FlyState.NONE || !OwnerTransform.IsAlive())
                return;
            _currentFlyStatus = FlyState.FLY_NODE_BEZIER;
            fly(() =>
            {
                if (_currentFlyStatus == FlyState.FLY_NODE_BEZIER)
                    _currentFlyStatus = FlyState.FLY_NODE_LINE;
            });
        });
    }

    protected void StopFlight()
    {
        _currentFlyStatus = FlyState.NONE;
        if (_popTimer != LogicTimerWorker.INVALID_TIMER_INDEX)
            LogicTimer.Instance.StopTimer(_popTimer);
        _popTimer = LogicTimerWorker.INVALID_TIMER_INDEX;
    }

    protected override void HandleFrame()
    {
        switch (_currentFlyStatus)
        {
            case FlyState.FLY_NODE_BEZIER:
                Track();
                break;
            case FlyState.FLY_NODE_LINE:
                if (Pursue(Object.WorldPosition - OwnerTransform!.WorldPosition))
                    _currentFlyStatus = FlyState.FLY_DONE;
                break;
            case FlyState.FLY_DONE:
                _currentFlyStatus = FlyState.NONE;
                Land();
                break;
        }
    }

    /// <summary>Speed of the pursuit, in world units a second.</summary>
    protected abstract float Speed { get; }

    /// <summary>One step of the pursuit, with the way not yet covered.</summary>
    protected abstract void Move(Vector3 offset);

    protected abstract void Land();

    /// <summary>Runs in each frame of the arc.</summary>
    protected virtual void Track() { }

    private bool Pursue(Vector3 offset)
    {
        var distance = offset.Length();
        if (distance < Arrived)
            return true;
        if (distance <= Speed * Time.Delta)
        {
            Object.WorldPosition = OwnerTransform!.WorldPosition;
            return true;
        }
        Move(offset);
        return false;
    }
}
