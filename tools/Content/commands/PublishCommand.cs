/*
 * Copies the packed bundles into the folder that VZ_GameAssetManager.ServerFolder gives for the
 * version of a Device, below the one given. The two tables get the spelling that the game has for
 * them. Files of the same name are overwritten, and others already there stay.
 */
using Engine;

namespace Content;

public sealed class PublishCommand : ICommand
{
    private const string Shipped = "assetbundles";

    public string Name => "publish";

    public string Help => "FOLDER  lays out the packed bundles there as the game asks a content server for them";

    public int Run(string[] arguments)
    {
        if (arguments is not [var folder])
        {
            Console.Error.WriteLine(Help);
            return 2;
        }
        var target = Directory.CreateDirectory(Path.Combine(folder, VZ_GameAssetManager.ServerFolder(new Device().Version)));
        // Packed names are in lower case; a server may tell the cases apart.
        var tables = (string[])[VZ_GameAssetManager.BundleTable, VZ_GameAssetManager.AssetTable];
        foreach (var file in Directory.EnumerateFiles(Path.Combine(ContentFolders.From([]).Packed, Shipped)))
        {
            var name = Path.GetFileName(file);
            // Array.Find gives null for a file that is neither table, and then the packed name
            // stays.
            name = Array.Find(tables, table => table.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? name;
            File.Copy(file, Path.Combine(target.FullName, name), overwrite: true);
        }
        Console.WriteLine($"published in {target.FullName}");
        return 0;
    }
}
