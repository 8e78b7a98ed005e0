/*
 * A hit point node whose picture also grows or shrinks to ScaleSize along ScaleCurve while it
 * pops.
 */
using TamselFramework;

public sealed class QZ_GameNerraNodeCake : QZ_GameNerraHPNode
{
    public float ScaleSize = 2;
    public Curve ScaleCurve = new();

    public override void Reset()
    {
        base.Reset();
        // Overrides the initial scale that the base restores, and undoes the scaling of an earlier
        // pop.
        ImageForAni!.Object.Scale = Vector3.One;
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        base.DoPop(popMethod, finish);

        // A pop without delay has ended the view already.
        if (NodeInstance != null)
            ImageForAni!.Object.ScaleTo(ScaleSize, QZ_SwitchConfiguration.Instance.CollectTargetTime).Ease(ScaleCurve);
    }
}
