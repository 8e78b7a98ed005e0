/// <summary>
/// The last hits on a cell. They keep one pop from hitting twice, and the next one from coming too soon.
/// </summary>
public sealed class QZ_NerraBlockLastPopInfoHolder
{
    private const float StateInterval = 0.2f;

    private float _lastNodePopTime = float.MinValue;
    private int _lastNodePopGroupID = int.MinValue;
    private float _lastStatePopTime = float.MinValue;
    private int _lastStatePopGroupID = int.MinValue;

    public void RecordPopInfo(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance node)
    {
        _lastNodePopTime = QZ_NerraTimer.time;
        _lastNodePopGroupID = popMethod.PoppingGroup.ID;
    }

    /// <summary>A pop that hit something lying on the cell can't hit the node as well.</summary>
    public void RecordPopInfo(QZ_NerraPoppingMethod popMethod, QZ_NerraState state)
    {
        _lastStatePopTime = QZ_NerraTimer.time;
        _lastStatePopGroupID = _lastNodePopGroupID = popMethod.PoppingGroup.ID;
    }

    public bool CanPop(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance node) =>
        QZ_NerraTimer.time >= _lastNodePopTime + node.BasicProp.PopInterval && popMethod.PoppingGroup.ID != _lastNodePopGroupID;

    public bool CanPop(QZ_NerraPoppingMethod popMethod, QZ_NerraState state) =>
        QZ_NerraTimer.time >= _lastStatePopTime + StateInterval && popMethod.PoppingGroup.ID != _lastStatePopGroupID;
}
