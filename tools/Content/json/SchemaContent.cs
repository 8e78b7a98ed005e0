/*
 * Tries the schema out by building a ProtobufCodec from it, and packs its text under the name that
 * the NetworkManager has for it.
 */
using TamselFramework;

namespace Content;

/// <summary>The schema of the server commands. It is packed as it stands.</summary>
public sealed class SchemaContent : IContentKind
{
    private const string Schema = "json/protos.json";

    public void Check(ContentFolders folders, Problems problems)
    {
        try
        {
            // The codec itself isn't kept. A FormatException from it becomes a problem; others,
            // such as that for a missing file, get through.
            _ = new ProtobufCodec(Read(folders));
        }
        catch (FormatException broken)
        {
            problems.Add(Schema, 0, broken.Message);
        }
    }

    public void Pack(ContentFolders folders) => folders.Write(NetworkManager.SchemaAsset, Read(folders));

    private static string Read(ContentFolders folders) => File.ReadAllText(Path.Combine(folders.Source, Schema));
}
