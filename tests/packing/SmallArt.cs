/*
 * Keeps a temporary folder with drawings under content and the packed result beside them. The
 * constructor draws the pictures; Pack can be called again after further calls of Draw and returns
 * a source that reads the new result.
 */
using Content;

namespace Tests.Packing;

/// <summary>A folder with a few drawings, and what the content tool makes of it.</summary>
public sealed class SmallArt : IDisposable
{
    private readonly DirectoryInfo root = Directory.CreateTempSubdirectory();

    public SmallArt()
    {
        Draw("board/red", "<rect width=\"21\" height=\"13\" fill=\"#f00\"/>", "0 0 21 13");
        Draw("board/dot", "<circle cx=\"30\" cy=\"10\" r=\"5\" fill=\"#0f0\"/>", "0 0 40 40");
        // Has a slice note but no shape, so nothing is visible in it, and its size can only come
        // from the view box.
        Draw("board/frame", "<!-- slice: left 4, top 5, right 6, bottom 7 -->", "0 0 32 32");
        Draw("Words_EN/free", "<rect width=\"9\" height=\"9\"/>", "0 0 9 9");
        Draw("Words_ID/free", "<rect width=\"8\" height=\"8\"/>", "0 0 8 8");
    }

    public string Packed => Path.Combine(root.FullName, "packed");

    public void Draw(string name, string shapes, string viewBox)
    {
        var file = Path.Combine(root.FullName, "content", "art", name + ".svg");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Replaces a drawing of the same name, which is how a test changes a picture between two
        // packings.
        File.WriteAllText(file, $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"{viewBox}\">{shapes}</svg>");
    }

    public ContentSource Pack()
    {
        var folders = new ContentFolders(Path.Combine(root.FullName, "content"), Packed);
        new ArtContent().Pack(folders);
        new SoundContent().Pack(folders);
        return new ContentSource(Packed);
    }

    public void Dispose() => root.Delete(recursive: true);
}
