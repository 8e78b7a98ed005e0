/// <summary>The cells that the pattern of an item covers.</summary>
public sealed class QZ_ItemKey(int[] o, int[] r)
{
    public readonly int[] Offset = o;
    public readonly int[] Range = r;
}
