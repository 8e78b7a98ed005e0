/// <summary>
/// A missile that follows the pops of its line from cell to cell. When the line is over it flies on, faster and faster,
/// until its time is up.
/// </summary>
public sealed class QZ_GameNerraLineFX : Component
{
    private readonly Queue<TargetInfo> _moveTargets = [];
    private TargetInfo? _currentTarget;
    private Vector3 _lastDirection;
    private Vector3 _speed;
    private bool _bFinishedPoping;
    private Vector3 launchedAt;

    /// <summary>Grows behind the missile until it has its full length, which is given in cells.</summary>
    public required SceneObject Trail;
    public required float trailLength;

    /// <summary>The least speed of its free flight. The square of the speed is compared with it.</summary>
    public float startMinSpeed = 300;

    /// <summary>Begins a new flight.</summary>
    /// <param name="direction">In which it flies when its line is over before it has got a target.</param>
    public void Reset(Vector3 direction)
    {
        _moveTargets.Clear();
        _currentTarget = null;
        _speed = Vector3.Zero;
        _lastDirection = direction;
        launchedAt = Object.WorldPosition;
        StretchTrail();
    }

    /// <param name="time">Seconds on the way.</param>
    public void MoveTo(SceneObject nextTransform, Vector3 direction, float time) =>
        _moveTargets.Enqueue(new TargetInfo { pos = nextTransform.WorldPosition, continueDirection = direction, time = time });

    /// <param name="bStatus">The line is over.</param>
    public void SetupPopingStatus(bool bStatus) => _bFinishedPoping = bStatus;

    protected override void HandleFrame()
    {
        Move(QZ_NerraTimer.deltaTime);
        StretchTrail();
    }

    private void Move(float dt)
    {
        if (_currentTarget == null && _moveTargets.TryDequeue(out var next))
            Take(next);
        if (_currentTarget is not { } target)
        {
            if (_bFinishedPoping)
                FlyOn(dt);
            return;
        }

        target.process += dt;
        if (target.process >= target.time)
        {
            Object.WorldPosition = target.pos;
            _currentTarget = null;
        }
        else
            Object.WorldPosition = Vector3.Lerp(target.startPos, target.pos, target.process / target.time);
    }

    private void StretchTrail() =>
        Trail.Scale = Trail.Scale with { X = MathF.Min(1, Vector3.Distance(Object.WorldPosition, launchedAt) / trailLength) };

    private void Take(TargetInfo target)
    {
        _currentTarget = target;
        _lastDirection = target.continueDirection;
        target.startPos = Object.WorldPosition;
        _speed = target.time > 0 ? target.continueDirection * (Vector3.Distance(target.pos, target.startPos) / target.time) : Vector3.Zero;
    }

    private void FlyOn(float dt)
    {
        if (_speed.LengthSquared() < startMinSpeed)
            _speed = _lastDirection * startMinSpeed;
        _speed += _speed * ((QZ_EliminateConfiguration.Instance.LineSpeedAccelerate - 1) * dt);
        Object.WorldPosition += _speed * dt;
    }

    private sealed class TargetInfo
    {
        public Vector3 startPos, pos, continueDirection;

        /// <summary>Seconds spent on the way, of those that it takes.</summary>
        public float process, time;
    }
}
