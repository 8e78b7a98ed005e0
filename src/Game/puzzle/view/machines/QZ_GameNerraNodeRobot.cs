using TamselFramework;

/// <summary>One of the four clockwork figures that make a robot. Each hit winds it up a little more.</summary>
public sealed class QZ_GameNerraNodeRobot : QZ_GameNerraNode
{
    private const int Most = 5;

    /// <summary>As long as the robot's case stays closed.</summary>
    private const float PopTime = QZ_RobotManager.PopDelay;

    private int _lastHp;

    /// <summary>On an object of its own, whose place no pop or wrap resets.</summary>
    public required Skeleton Anim;

    /// <summary>By the points that are left.</summary>
    public IReadOnlyList<string> PopEffectName = [];

    /// <summary>Where it stands in its cell: lower left, lower right, upper left, upper right.</summary>
    public IReadOnlyList<Vector3> positionList = [];

    public override void Reset()
    {
        base.Reset();
        Anim.Object.Position = Vector3.Zero;
        SetHPScene(false);
    }

    public override void DoInfluenceAni(InfluenceParam influPara) { }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod) => SetHPScene(true);

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        SetHPScene(true);
        After(PopTime, () => base.DoPop(popMethod, finish));
    }

    /// <param name="index">Its place in the robot.</param>
    public void UpdatePosition(int index)
    {
        if (index < positionList.Count)
            Anim.Object.Position = positionList[index];
    }

    public string GetPoppingEffName() => PopEffectName.ElementAtOrDefault(Math.Max(NodeInstance?.HitPoint ?? 0, 0)) ?? "";

    private void SetHPScene(bool animated)
    {
        var level = Most + 1 - Math.Clamp(NodeInstance?.HitPoint ?? 0, 0, Most);
        if (animated && _lastHp != level)
        {
            Anim.Play($"idle{level - 1}_{level}");
            Anim.Queue("idle" + level, loop: true);
            VZ_GameSoundManager.Instance?.PlaySFX("RobotPop");
        }
        else
            Anim.Play("idle" + level, loop: true);
        _lastHp = level;
    }
}
