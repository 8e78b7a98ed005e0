/*
 * Steps an index through a list it shares with its creator. The index starts at -1, before the
 * first cell, so MoveNext has to return true before Current can be read.
 */
using System.Collections;

/// <summary>Walks the cells of a board.</summary>
public class QZ_NerraBoardAllBlockEnumerator(List<QZ_NerraBlockInstance> blocks) : IEnumerator<QZ_NerraBlockInstance>
{
    protected readonly List<QZ_NerraBlockInstance> _blocks = blocks;
    protected int _index = -1;

    public QZ_NerraBlockInstance Current => _blocks[_index];

    object IEnumerator.Current => Current;

    public bool MoveNext() => ++_index < _blocks.Count;

    public void Clear() => _index = -1;

    /// <summary>The live list, not a copy.</summary>
    public List<QZ_NerraBlockInstance> GetAllBlocks() => _blocks;

    public void Reset() => Clear();

    public void Dispose() => GC.SuppressFinalize(this);
}
