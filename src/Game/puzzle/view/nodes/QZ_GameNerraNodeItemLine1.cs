/// <summary>A rocket, lying or standing.</summary>
public sealed class QZ_GameNerraNodeItemLine1 : QZ_GameNerraNode
{
    public Sprite? H, V;

    public override void Reset()
    {
        base.Reset();
        // Only H1 lies; other types, or no node, show V.
        ImageForAni!.Sprite = NodeInstance?.Type == NodeType.H1 ? H : V;
    }
}
