/*
 * Drives a cracker from its hit points: a hit that leaves points goes through OnHPDown, and the
 * last through DoPop, which waits, bursts and only then calls the base pop with finish. LightBulb
 * turns the points into a clip name. Reset has to run first, since it reads the starting points
 * and loads the delays that DoPop uses.
 */
using TamselFramework;

/// <summary>A cracker with four bulbs. Each hit lights one; when all shine it bursts and sets off the next ones of its line.</summary>
public sealed class QZ_GameNerraNodeCracker : QZ_GameNerraHPNode
{
    private const int Bulbs = 4;
    private const string POP_NAME = "FX_Flower_04";

    private readonly List<SceneObject> _crackerLines = [];
    private int _initialHitPoint;
    private float _stepDelayc, _delayBeforePopc, _delayBeforeUnlockc;

    /// <summary>The bulbs that shine, counted from one for a fresh cracker.</summary>
    private int _fakeHitPoint;

    public required Skeleton Anim;

    /// <summary>By the points that are left.</summary>
    public IReadOnlyList<WwiseAudioManager.EventType> PopSounds = [];

    public int InitialHitPoint => _initialHitPoint;

    /// <summary>Seconds from one cracker of a line to the next.</summary>
    public float StepDelayC => _stepDelayc;

    public float DelayBeforePopC => _delayBeforePopc;
    public float DelayBeforeUnlockC => _delayBeforeUnlockc;

    /// <summary>The line to a neighbour belongs to both, and goes with the first of them.</summary>
    public void AddCrackerLine(SceneObject line) => _crackerLines.Add(line);

    public override void Reset()
    {
        base.Reset();
        _initialHitPoint = HP;
        _fakeHitPoint = Lit;
        Anim.Play("idle" + _fakeHitPoint, loop: true);
        QZ_EliminateConfiguration.Instance.GetEliminateProperty(
            $"{NodeType.Cracker}{_initialHitPoint}", out _stepDelayc, out _delayBeforePopc, out _delayBeforeUnlockc);
    }

    public override void SetHPScene() { }

    public override Sprite? GetCurrentHPTexture() => null;

    public override void DoHurt(QZ_NerraPoppingMethod popMethod) => OnHPDown();

    public override void OnHPDown()
    {
        // The last hit is left to DoPop, so its light and sound do not come twice.
        if (HP <= 0)
            return;
        LightBulb();
        QZ_GameNerraEffect.PlayHPDownEffcet(this, GetPoppingEffName(), EffectTime);
        if (HP < PopSounds.Count)
            WwiseAudioManager.Instance.PostEvent(PopSounds[HP]);
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        // A cracker that pops by itself skips the first wait, but still has the wait before
        // unlocking and the one before it disappears.
        if (popMethod.PoppingType == EliminateType.SelfPop)
        {
            PlayPopEffect(popMethod, finish);
            return;
        }
        LightBulb();
        After(_delayBeforePopc, () => PlayPopEffect(popMethod, finish));
    }

    public override void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType != InfluenceType.Wind)
            base.DoInfluenceAni(influPara);
    }

    public override void UnloadEffs()
    {
        base.UnloadEffs();
        // A line is shared by two crackers, so one that the neighbour has already given back is
        // inactive and is passed over.
        foreach (var line in _crackerLines)
            if (line.Active)
                QZ_GameMain.UnloadObject(line);
        _crackerLines.Clear();
    }

    /// <summary>
    /// 4 points give 1 and 1 point gives 4. At 0 or below the result is 5, more than there are
    /// bulbs, which LightBulb takes as the sign to burst.
    /// </summary>
    private int Lit => Bulbs + 1 - Math.Max(HP, 0);

    private void LightBulb()
    {
        var lit = Lit;
        var isNew = lit != _fakeHitPoint;
        _fakeHitPoint = lit;
        if (lit > Bulbs)
        {
            Anim.Play("over");
            return;
        }
        // The change clip plays only when the count has moved, and the rest is queued behind it. A
        // repeated call with the same count goes straight to the rest.
        if (isNew && lit > 1)
        {
            Anim.Play($"change{lit - 1}_{lit}");
            Anim.Queue("idle" + lit, loop: true);
        }
        else
            Anim.Play("idle" + lit, loop: true);
    }

    private void PlayPopEffect(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        LightBulb();
        After(_delayBeforeUnlockc, () =>
        {
            QZ_GameNerraEffect.PlayEffect(POP_NAME, Object.WorldPosition, EffectTime, 1);
            var delays = QZ_EliminateConfiguration.Instance.EFFCrackerDisappearDelay;
            // A cracker that began with 1 point takes the first delay. The clamp keeps other
            // starting points inside the table.
            After(delays[Math.Clamp(_initialHitPoint - 1, 0, delays.Length - 1)], () => base.DoPop(popMethod, finish));
        });
    }
}
