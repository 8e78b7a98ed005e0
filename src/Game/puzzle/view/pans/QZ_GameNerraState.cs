using TamselFramework;

/// <summary>The view of an element that lies on a cell or a node.</summary>
public class QZ_GameNerraState : Component, IPooledComponent
{
    /// <summary>Counts the uses of the pooled view, so that a late step of one does not reach the next.</summary>
    protected int Use { get; private set; }

    public Image? image;

    public QZ_NerraState? logicState;

    void IPooledComponent.OnSpawned() => Use++;

    void IPooledComponent.OnDespawned()
    {
        Use++;
        logicState = null;
    }

    /// <summary>Restores what the view's motions change, and shows that much life.</summary>
    public virtual void Reset(int life) { }

    /// <summary>Returns the view to its pool.</summary>
    public virtual void OnDead() => QZ_GameMain.UnloadObject(Object);

    /// <param name="param">What is left, for most kinds.</param>
    public virtual void Pop(int param, Callback? popFinish) { }

    public virtual void DoInfluenceAni(InfluenceParam influPara) { }

    public virtual void SetSortLayer(int order) { }

    /// <summary>The node that carries it comes out of a generator.</summary>
    public virtual void BeginDrop() { }

    public virtual void DoFadeIn(float duration) { }

    public virtual void PlayCannotSwitchBounceAnimation(int dir) { }

    /// <summary>Runs a step after so many seconds of puzzle time, unless the view has gone back to its pool.</summary>
    protected int After(float seconds, Callback step)
    {
        var started = Use;
        return LogicTimer.Instance.StartTimer(seconds, () =>
        {
            if (Use == started)
                step();
        });
    }

    /// <summary>The fade-in of the board, which skeletons and sprites follow by themselves.</summary>
    protected static float BoardAlpha => QZ_GameMain.QZ_GameNerraScene?.PanCanvsGroup.Alpha ?? 1;
}
