/// <summary>
/// A record of the player with a save file of its own. Making one reads its file and writes it anew.
/// </summary>
/// <remarks>
/// The constructor calls the record's own operations before the record's constructor has run:
/// lists and tag names must be there by their field initialisers.
/// </remarks>
public abstract class VZ_UserData
{
    protected VZ_UserData() { }

    protected VZ_UserData(int userId) => Init(userId);

    public int mUserId { get; private set; }

    public void Init(int userId)
    {
        mUserId = userId;
        Reset();
        Load();
        Save();
    }

    public abstract void Write(VZ_SaveWriter writer);

    /// <summary>Takes the fields that the file holds; the others keep their values.</summary>
    public abstract void Read(VZ_SaveReader reader);

    /// <summary>Relative to the save folder.</summary>
    public abstract string GetFileName();

    public virtual string TagWithId(string tag) => $"{tag}_{mUserId}";

    public virtual void Save()
    {
        if (HeldSaves.TryHold(this))
            return;
        var writer = new VZ_SaveWriter(GetFileName());
        Write(writer);
        writer.Commit();
    }

    /// <summary>Reads what can be read. A damaged file is kept beside the new one, for whoever has to find out what was lost.</summary>
    public virtual void Load()
    {
        var storage = Host.Current.Storage;
        var name = GetFileName();
        var bytes = storage.Read(name);
        if (bytes is null)
            storage.Write(name, bytes = []);

        // An empty file is read too: that is how a new player gets their first items.
        var reader = new VZ_SaveReader(bytes);
        Read(reader);
        if (!reader.IsDamaged)
            return;

        // An earlier copy may be the only one that still holds the goods.
        var copy = $"{name}.damaged";
        for (var number = 2; storage.Has(copy); number++)
            copy = $"{name}.damaged{number}";
        storage.Write(copy, bytes);
        Host.Current.Log.Error($"[Save] {name} is damaged. What could be read is kept, the file is now {copy}");
    }

    public virtual void Reset() { }

    public virtual bool TagExists(string tag) =>
        Host.Current.Storage.Read(GetFileName()) is { } bytes && new VZ_SaveReader(bytes).TagExists(TagWithId(tag));
}
