/*
 * Reads the dependency list of a published program, finds the folder of each library in the
 * package folder, and writes one text file for each. Run picks the libraries and names the files,
 * FilesOf lists what a library ships, and Notice joins that with the facts of the package's nuspec
 * and its licence files. Notice is lazy, so a package is read only while its file is being
 * written.
 */
using System.Text.Json.Nodes;
using System.Xml.Linq;

namespace Content;

/// <summary>
/// Writes the folder <c>licences</c> beside a published program: one notice for each package that it ships. A notice holds what the package
/// says of itself, and the licence texts that come with it, which most packages lack.
/// </summary>
public sealed class LicencesCommand : ICommand
{
    /// <summary>How the list of a self-contained program marks the package of the .NET runtime.</summary>
    private const string RuntimePrefix = "runtimepack.";

    public string Name => "licences";

    public string Help => "DEPS.JSON PACKAGES  writes the licence notices of a published program's libraries beside it, from the folder of packages";

    public int Run(string[] arguments)
    {
        if (arguments is not [var list, var packages])
        {
            Console.Error.WriteLine(Help);
            return 2;
        }
        var notices = Directory.CreateDirectory(Path.Combine(Path.GetDirectoryName(Path.GetFullPath(list))!, "licences"));
        // Clears notices of packages that are no longer shipped; this happens before the list is
        // read, so a list that can't be parsed leaves the folder without files.
        Array.ForEach(notices.GetFiles(), file => file.Delete());
        var program = JsonNode.Parse(File.ReadAllText(list))!;
        foreach (var (library, parts) in program["targets"]![(string)program["runtimeTarget"]!["name"]!]!.AsObject())
        {
            // Projects are built from source and have no package folder to read.
            if ((string?)program["libraries"]![library]!["type"] == "project")
                continue;
            // For example, "runtimepack.Some.Name/1.2.3" is looked up in "some.name/1.2.3" and
            // written to "Some.Name.txt". The folder is in lower case, as NuGet lays out its
            // packages, which matters where file names are case-sensitive.
            var nameAndVersion = library.Replace(RuntimePrefix, "");
            var package = new DirectoryInfo(Path.Combine(packages, nameAndVersion.ToLowerInvariant()));
            File.WriteAllLines(Path.Combine(notices.FullName, nameAndVersion.Split('/')[0] + ".txt"), Notice(package, FilesOf(parts!)));
        }
        return 0;
    }

    /// <summary>
    /// A library may lack either group, which then counts as empty. The keys are paths inside the
    /// package, of which only the file name is kept.
    /// </summary>
    private static IEnumerable<string> FilesOf(JsonNode parts) =>
        ((string[])["runtime", "native"]).SelectMany(kind => parts[kind]?.AsObject() ?? []).Select(file => Path.GetFileName(file.Key));

    private static IEnumerable<string> Notice(DirectoryInfo package, IEnumerable<string> shipped)
    {
        // Local names are used because a nuspec puts its elements in an XML namespace. Single
        // throws unless the folder holds exactly one nuspec.
        var facts = XDocument.Load(package.GetFiles("*.nuspec").Single().FullName).Descendants()
            .ToLookup(element => element.Name.LocalName, element => element.Value);
        // A lookup gives an empty sequence for a missing name, so an absent element ends in the
        // fallback text; of several, the first in the document wins.
        string Fact(string name) => facts[name].FirstOrDefault() ?? "not named in the package";

        yield return $"{Fact("id")} {Fact("version")}";
        yield return $"Authors: {Fact("authors")}";
        yield return $"Copyright: {Fact("copyright")}";
        yield return $"Licence: {Fact("license")}";
        yield return $"Licence text: {Fact("licenseUrl")}";
        yield return $"Project: {Fact("projectUrl")}";
        yield return $"Files: {string.Join(", ", shipped)}";
        foreach (var file in package.GetFiles().Where(IsLicence).OrderBy(file => file.Name, StringComparer.Ordinal))
            yield return $"\n===== {file.Name} =====\n\n{File.ReadAllText(file.FullName)}";
    }

    /// <summary>
    /// "licen" covers both spellings, and "notice" may stand anywhere, as in
    /// "ThirdPartyNotices.txt".
    /// </summary>
    private static bool IsLicence(FileInfo file) =>
        file.Name.StartsWith("licen", StringComparison.OrdinalIgnoreCase) || file.Name.Contains("notice", StringComparison.OrdinalIgnoreCase);
}
