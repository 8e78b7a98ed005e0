/// <summary>A flag for each colour, which a colour ball clears when it has popped that colour. No rule sets one.</summary>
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
