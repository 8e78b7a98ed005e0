using TamselFramework;

/// <summary>The view of an item. It shows how the item goes off, and decides when the model goes on.</summary>
public abstract class QZ_GameNerraNodeItem : QZ_GameNerraNode
{
    /// <summary>Shown while an item stands beside it with which it would go off.</summary>
    public SceneObject? MergingHint;

    /// <summary>The animator that stands still while the item springs up.</summary>
    private Animator? _showMerging;

    /// <summary>The item's row in the timing table.</summary>
    public abstract string ItemName { get; }

    public override void Reset()
    {
        base.Reset();
        ResetIndicate(false);
        EndMerging();
        SetAnimatorSpeed(1);
        QZ_EliminateConfiguration.Instance.GetEliminateProperty(ItemName, out _, out _, out var unlockDelay);
        _startDropOutDelay = _dieDelay = unlockDelay;
    }

    public void ResetIndicate(bool show)
    {
        if (MergingHint != null)
            MergingHint.Active = show;
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        ResetIndicate(false);
        base.DoPop(popMethod, finish);
    }

    public override void PauseNodeIdleEffect(bool withScale)
    {
        base.PauseNodeIdleEffect(withScale);
        SetAnimatorSpeed(0);
    }

    public override void PlayNodeIdleEffect(bool withScale)
    {
        SetAnimatorSpeed(1);
        base.PlayNodeIdleEffect(withScale);
    }

    /// <summary>Sends out a missile a moment after its line of pops has started.</summary>
    /// <param name="way">From the item to the start of the missile, in cells.</param>
    public void OnMissileLaunch(QZ_NerraPatternGroup.Pattern pattern, Vector2 way, Action<QZ_GameNerraLineFX?> done)
    {
        var times = QZ_EliminateConfiguration.Instance.LineEffectProperty;
        After(times.LineAreaDelayBeforeMissileAppear + times.LineAreaDelayBetweenLine * (way.X + way.Y), () =>
            done(QZ_GameNerraEffect.PlayLineEffect(Object, QZ_NerraDirUtility.PatternToOrientation(pattern), way)));
    }

    /// <summary>Springs up with its animator standing still until a moment later. Returns the time of both.</summary>
    protected float ShowAsMerge(Animator? animator)
    {
        const float settles = 0.1f;
        var time = base.ShowAsMerge() + settles;
        _showMerging = animator;
        animator?.Enabled = false;
        After(time, EndMerging);
        return time;
    }

    /// <summary>Lets the animator run again; early for an item that is hit while it springs up.</summary>
    protected void EndMerging()
    {
        _showMerging?.Enabled = true;
        _showMerging = null;
    }

    /// <summary>Puts the view over the board, into a layer of the effects.</summary>
    protected void MoveToLayer(string name) => Object.SetParent(QZ_GameMain.Instance!.GetPopEffLayer(name));

    private void SetAnimatorSpeed(float speed)
    {
        foreach (var animator in Object.GetAllInChildren<Animator>(inactiveToo: true))
            animator.Speed = speed;
    }
}
