/// <summary>
/// Finds the fields of a record in its save file. It never fails: what is missing or can't be read comes back
/// as nothing, and of a damaged list or dictionary the items before the damage.
/// </summary>
public sealed class VZ_SaveReader
{
    /// <summary>Some items take no bytes, so the length of the file alone does not stop a damaged count.</summary>
    private const int MostItems = 1 << 20;

    private readonly SaveFile file;
    private readonly Dictionary<string, SaveFile.Entry> entries = [];

    public VZ_SaveReader(byte[] bytes)
    {
        file = new SaveFile(bytes);
        IsDamaged = file.IsDamaged;
        foreach (var entry in file.Entries)
            entries.TryAdd(entry.Tag, entry);
        Data = new BinaryReader(new MemoryStream(bytes));
    }

    /// <summary>Whether something was met that could not be read.</summary>
    public bool IsDamaged { get; private set; }

    internal BinaryReader Data { get; private set; }

    /// <summary>For a record that meets a value which can't be right.</summary>
    public void ReportDamage() => IsDamaged = true;

    public bool TagExists(string tag) => entries.ContainsKey(tag);

    public T Read<T>(string tag, T missing)
    {
        var value = missing;
        return TryRead(tag, null, [VZ_SaveTypesInit.Find<T>().Id], () => value = Read<T>()) ? value : missing;
    }

    public List<T>? ReadList<T>(string tag)
    {
        var list = new List<T>();
        var isWhole = TryRead(tag, SaveFile.List, [VZ_SaveTypesInit.Find<T>().Id], () => ReadList(list));
        return isWhole || list.Count > 0 ? list : null;
    }

    public HashSet<T>? ReadHashSet<T>(string tag)
    {
        var set = new HashSet<T>();
        var isWhole = TryRead(tag, SaveFile.HashSet, [VZ_SaveTypesInit.Find<T>().Id], () => ReadList(set));
        return isWhole || set.Count > 0 ? set : null;
    }

    public Dictionary<TKey, TValue>? ReadDictionary<TKey, TValue>(string tag) where TKey : notnull
    {
        var dictionary = new Dictionary<TKey, TValue>();
        int[] types = [VZ_SaveTypesInit.Find<TValue>().Id, VZ_SaveTypesInit.Find<TKey>().Id];
        var isWhole = TryRead(tag, SaveFile.Dictionary, types, () => ReadDictionary(dictionary));
        return isWhole || dictionary.Count > 0 ? dictionary : null;
    }

    public T[]? ReadArray<T>(string tag)
    {
        var items = new List<T>();
        var isWhole = TryRead(tag, SaveFile.FixedArray, [VZ_SaveTypesInit.Find<T>().Id], () => ReadItems(items));
        return isWhole || items.Count > 0 ? [.. items] : null;
    }

    /// <summary>Reads a part of a value that has no tag of its own.</summary>
    public T Read<T>() => VZ_SaveTypesInit.Find<T>().Read(this);

    /// <inheritdoc cref="Read{T}()"/>
    public void ReadList<T>(ICollection<T> target)
    {
        Data.ReadByte();
        ReadItems(target);
    }

    /// <inheritdoc cref="Read{T}()"/>
    public void ReadDictionary<TKey, TValue>(Dictionary<TKey, TValue> target) where TKey : notnull
    {
        Data.ReadInt16();
        for (var left = ReadCount(); left > 0; left--)
            target[Read<TKey>()] = Read<TValue>();
    }

    private void ReadItems<T>(ICollection<T> target)
    {
        var type = VZ_SaveTypesInit.Find<T>();
        for (var left = ReadCount(); left > 0; left--)
            target.Add(type.Read(this));
    }

    private int ReadCount()
    {
        var count = Data.ReadInt32();
        return count is >= 0 and <= MostItems ? count : throw new InvalidDataException($"A count of {count}.");
    }

    private bool TryRead(string tag, byte? collection, ReadOnlySpan<int> types, Action readValue)
    {
        if (!entries.TryGetValue(tag, out var entry))
            return false;

        var end = entry.IsIntact ? entry.End - 1 : entry.End;
        Data = new BinaryReader(new MemoryStream(file.Bytes, entry.Body, end - entry.Body));
        try
        {
            if (collection is { } kind)
                Expect(kind, Data.ReadByte());
            Expect(SaveFile.TypeMarker, Data.ReadByte());
            foreach (var type in types)
                Expect(type, Data.ReadInt32());
            readValue();
            return true;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or FormatException or ArgumentException)
        {
            IsDamaged = true;
            return false;
        }
    }

    private static void Expect(int expected, int found)
    {
        if (found != expected)
            throw new InvalidDataException($"{found} in place of {expected}.");
    }
}
