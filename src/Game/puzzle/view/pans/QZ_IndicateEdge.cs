/// <summary>An outline around a cell that fades in and out.</summary>
public sealed class QZ_IndicateEdge : QZ_GameStatePan
{
    private static float FadeTime => QZ_SwitchConfiguration.Instance.OutlineFadeTime;

    public override void AddToTarget(QZ_NerraBlockInstance block, int groupId)
    {
        Attach(Object, block, "NodeBelowLayer", first: false);
        image!.Alpha = 0;
        image.FadeTo(1, FadeTime);
    }

    public override void RemoveFromTarget() => image!.FadeTo(0, FadeTime).OnComplete(base.RemoveFromTarget);
}
