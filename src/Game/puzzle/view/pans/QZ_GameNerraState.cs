/// <summary>The view of an element that lies on a cell or a node.</summary>
public class QZ_GameNerraState : Component
{
    public Image? image;

    public QZ_NerraState? logicState;

    /// <summary>Restores what the view's motions change, and shows that much life.</summary>
    public virtual void Reset(int life) { }

    /// <summary>Returns the view to its pool.</summary>
    public virtual void OnDead() => QZ_GameMain.UnloadObject(Object);

    /// <param name="param">What is left, for most kinds.</param>
    public virtual void Pop(int param, TamselFramework.Callback? popFinish) { }

    public virtual void DoInfluenceAni(InfluenceParam influPara) { }

    public virtual void SetSortLayer(int order) { }

    /// <summary>The node that carries it comes out of a generator.</summary>
    public virtual void BeginDrop() { }

    public virtual void DoFadeIn(float duration) { }

    public virtual void PlayCannotSwitchBounceAnimation(int dir) { }
}
