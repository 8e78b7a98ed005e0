using System.Buffers;
using System.IO.MemoryMappedFiles;

namespace Engine;

/// <summary>
/// A large file as memory, without a copy of it: only what is really looked at is read. It is let go when nobody holds
/// this any more.
/// </summary>
internal sealed unsafe class MappedFile : MemoryManager<byte>
{
    private readonly MemoryMappedViewAccessor view;
    private readonly int length;

    public MappedFile(string path)
    {
        using var file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        length = checked((int)new FileInfo(path).Length);
        view = file.CreateViewAccessor(0, length, MemoryMappedFileAccess.Read);
    }

    public override Span<byte> GetSpan() => new((void*)view.SafeMemoryMappedViewHandle.DangerousGetHandle(), length);

    public override MemoryHandle Pin(int elementIndex = 0) =>
        new((byte*)view.SafeMemoryMappedViewHandle.DangerousGetHandle() + elementIndex, pinnable: this);

    public override void Unpin() { }

    protected override void Dispose(bool disposing) => view.Dispose();
}
