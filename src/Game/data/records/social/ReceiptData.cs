/*
 * Carries the four text values of a purchase through an archive. Serialize passes each field by
 * ref under its own key, so the archive can replace it.
 */
using TamselFramework;

/// <summary>What the server needs to verify a purchase.</summary>
public sealed class ReceiptData : ISerializable
{
    public string packageName = "";
    public string productId = "";
    public string receipt = "";
    public string keyObject = "";

    public void Serialize(IArchive archive)
    {
        archive.DoSomething("packageName", ref packageName);
        archive.DoSomething("productId", ref productId);
        archive.DoSomething("receipt", ref receipt);
        archive.DoSomething("keyObject", ref keyObject);
    }
}
