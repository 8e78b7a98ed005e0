using TamselFramework;

/// <summary>An item that comes with a notice.</summary>
public sealed class Attachment : ISerializable
{
    public string ItemId = "";
    public string Count = "";

    public void Serialize(IArchive archive)
    {
        archive.DoSomething("ItemId", ref ItemId);
        archive.DoSomething("Count", ref Count);
    }
}
