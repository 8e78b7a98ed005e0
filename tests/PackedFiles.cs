namespace Tests;

/// <summary>Packed files in a folder, without the art and the sounds of the whole content.</summary>
internal sealed class PackedFiles(string folder) : AssetSource
{
    public override byte[]? Bytes(string path) =>
        Path.Combine(folder, path.ToLowerInvariant()) is var file && File.Exists(file) ? File.ReadAllBytes(file) : null;
}
