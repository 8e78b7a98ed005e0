using System.Text;

namespace Tests.Data;

/// <summary>Packed files that a test can add while the game runs.</summary>
internal sealed class FakeAssets : AssetSource
{
    public Dictionary<string, string> Files { get; } = [];

    public override byte[]? Bytes(string path) => Files.TryGetValue(path, out var text) ? Encoding.UTF8.GetBytes(text) : null;
}
