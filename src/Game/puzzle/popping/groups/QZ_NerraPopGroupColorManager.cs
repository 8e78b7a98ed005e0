/// <summary>The colours that colour balls are popping.</summary>
public sealed class QZ_NerraPopGroupColorManager : SimpleSingleton<QZ_NerraPopGroupColorManager>
{
    private readonly HashSet<NodeValue> _popingValues = [];

    public void Reset() => _popingValues.Clear();

    public bool IsPoping(NodeValue value) => _popingValues.Contains(value);

    public void SetPoping(NodeValue value, bool isPoping)
    {
        if (isPoping)
            _popingValues.Add(value);
        else
            _popingValues.Remove(value);
    }
}
