/*
 * Checks the authored tables and packs them into files for the game. Check reads a TableSet and
 * puts four classes of rules to it; Pack reads the tables afresh, drops the problems it meets, and
 * writes the JSON and the item sprites. What is wrong with a table therefore shows only in Check.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Content;

/// <summary>The configuration tables: a CSV file for each schema, packed into the one game-data file.</summary>
public sealed class TableContent : IContentKind
{
    public void Check(ContentFolders folders, Problems problems)
    {
        var before = problems.Lines.Count;
        var tables = TableSet.Read(folders.Source, problems);
        // The rules need every table: FileOf throws for a missing one, and dropped rows would look
        // like gaps in the ids.
        if (problems.Lines.Count > before)
            return;

        var check = new TableChecker(tables, folders, problems);
        PlayerRules.Check(check);
        TextRules.Check(check);
        EconomyRules.Check(check);
        EventRules.Check(check);
    }

    public void Pack(ContentFolders folders)
    {
        var tables = TableSet.Read(folders.Source, new Problems());
        folders.Write(VZ_GameConstantConfig.GDEFullPath, GameData(tables));
        folders.Write(VZ_GameItemManager.GameItemPath, DataAsset.Write(ItemCatalogue.Of(tables.Rows<GDEItemData>())));
    }

    /// <summary>The text of the game-data file.</summary>
    public static string GameData(string source) => GameData(TableSet.Read(source, new Problems()));

    private static string GameData(TableSet tables)
    {
        // A JSON node can have only one parent, so a TableSet can go through here just once.
        var data = new JsonObject(tables.Files.Select(table =>
            KeyValuePair.Create<string, JsonNode?>(table.Key, new JsonArray([.. table.Value.Rows.Select(row => row.Json)]))));
        return data.ToJsonString(new JsonSerializerOptions { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
    }
}
