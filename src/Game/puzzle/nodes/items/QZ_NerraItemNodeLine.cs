/// <summary>A rocket. It clears its row or its column, and the one of both kinds its column and then its row.</summary>
public sealed class QZ_NerraItemNodeLine : QZ_NerraItemNodeInstance
{
    protected override void TriggerItemPop()
    {
        Fire(Type != NodeType.H1);
        if (Type == NodeType.V1Plus)
            Fire(false);
    }

    private void Fire(bool isVertical)
    {
        foreach (var half in QZ_NerraPopGroupLine.CreatPopGroupLine(isVertical, FiredFrom))
            half.Pop();
    }
}
