/// <summary>The cells that one step of a pop hits.</summary>
public sealed class QZ_PopBlockList
{
    public List<QZ_NerraBlockInstance> DirectPopList = [];

    public bool CanPop(QZ_NerraPoppingMethod popMethod, bool acceptEmptyBlock) =>
        DirectPopList.TrueForAll(block => block.StayingNode?.CanPop(popMethod, false) ?? acceptEmptyBlock);

    public int Count() => DirectPopList.Count;

    public void SetLock(bool isLock) => PopBlockListHelper.SetLock(DirectPopList, isLock);
}
