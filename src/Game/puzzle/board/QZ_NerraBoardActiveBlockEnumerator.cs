/// <summary>Walks the cells of the played area.</summary>
public sealed class QZ_NerraBoardActiveBlockEnumerator(List<QZ_NerraBlockInstance> blocks) : QZ_NerraBoardAllBlockEnumerator(blocks)
{
    /// <summary>The next move goes to the cell behind this one.</summary>
    public void SeekTo(QZ_NerraBlockInstance block) => _index = _blocks.IndexOf(block);
}
