/*
 * Feeds the licences command a made-up list of dependencies and a package folder, then reads the
 * notices it writes. The notices land in a folder named licences beside the list, one text file
 * for each package that is shipped.
 */
using Content;

namespace Tests.Packing;

public sealed class LicenceTests : IDisposable
{
    private readonly DirectoryInfo root = Directory.CreateTempSubdirectory();

    public void Dispose() => root.Delete(recursive: true);

    [Fact]
    public void Each_shipped_package_gets_a_notice_with_what_it_says_of_its_licence()
    {
        Write("packages/drawing/1.0/drawing.nuspec", """<package><id>Drawing</id><version>1.0</version><license>Zlib</license></package>""");
        // Names no licence, so the notice has to say so and carry the texts that lie beside this
        // file.
        Write("packages/runtime/2.0/runtime.nuspec", """<package><id>Runtime</id><version>2.0</version></package>""");
        Write("packages/runtime/2.0/LICENSE.TXT", "Do as you like.");
        Write("packages/runtime/2.0/THIRD-PARTY-NOTICES.TXT", "Others have helped.");
        // Game is a project and gets no notice. The library runtimepack.Runtime/2.0 has to lead to
        // packages/runtime/2.0, without its prefix and in small letters.
        var list = Write("published/Game.deps.json", """
            {
              "runtimeTarget": { "name": "here" },
              "targets": { "here": { "Game/1.2": {}, "Drawing/1.0": { "native": { "native/draw.so": {} } }, "runtimepack.Runtime/2.0": {} } },
              "libraries": { "Game/1.2": { "type": "project" }, "Drawing/1.0": { "type": "package" }, "runtimepack.Runtime/2.0": { "type": "runtimepack" } }
            }
            """);

        Assert.Equal(0, new LicencesCommand().Run([list, Path.Combine(root.FullName, "packages")]));

        var notices = Directory.GetFiles(Path.Combine(root.FullName, "published", "licences")).ToDictionary(file => Path.GetFileName(file), File.ReadAllText);
        Assert.Equal(["Drawing.txt", "Runtime.txt"], notices.Keys.Order());
        // With (?s) the dot also matches line breaks, so these patterns check the order of the
        // parts across lines. The native file is listed by its bare name.
        Assert.Matches("(?s)Licence: Zlib.*Files: draw.so", notices["Drawing.txt"]);
        Assert.Matches("(?s)Licence: not named in the package.*Do as you like.*Others have helped", notices["Runtime.txt"]);
    }

    private string Write(string name, string text)
    {
        var file = Path.Combine(root.FullName, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        return file;
    }
}
