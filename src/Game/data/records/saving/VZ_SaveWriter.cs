/// <summary>Puts the fields of a record together in memory and then replaces the record's file in one step.</summary>
public sealed class VZ_SaveWriter
{
    private readonly string fileName;
    private readonly MemoryStream bytes = new(4096);
    private readonly HashSet<string> tags = [];

    public VZ_SaveWriter(string fileName)
    {
        this.fileName = fileName;
        Data = new BinaryWriter(bytes);
    }

    internal BinaryWriter Data { get; }

    public void Write<T>(string tag, T value)
    {
        var length = Begin<T>(tag);
        Write(value);
        End(length);
    }

    public void WriteList<T>(string tag, IReadOnlyCollection<T> list)
    {
        var length = Begin<T>(tag, SaveFile.List);
        WriteList(list);
        End(length);
    }

    public void WriteHashSet<T>(string tag, HashSet<T> set)
    {
        var length = Begin<T>(tag, SaveFile.HashSet);
        WriteList(set);
        End(length);
    }

    public void WriteDictionary<TKey, TValue>(string tag, Dictionary<TKey, TValue> dictionary) where TKey : notnull
    {
        var length = Begin<TValue>(tag, SaveFile.Dictionary);
        Data.Write(VZ_SaveTypesInit.Find<TKey>().Id);
        WriteDictionary(dictionary);
        End(length);
    }

    public void WriteArray<T>(string tag, T[] array)
    {
        var length = Begin<T>(tag, SaveFile.FixedArray);
        WriteItems(array);
        End(length);
    }

    /// <summary>Writes a part of a value that has no tag of its own.</summary>
    public void Write<T>(T value) => VZ_SaveTypesInit.Find<T>().Write(value, this);

    /// <inheritdoc cref="Write{T}(T)"/>
    public void WriteList<T>(IReadOnlyCollection<T> list)
    {
        Data.Write((byte)0);
        WriteItems(list);
    }

    /// <inheritdoc cref="Write{T}(T)"/>
    public void WriteDictionary<TKey, TValue>(Dictionary<TKey, TValue> dictionary) where TKey : notnull
    {
        Data.Write((short)0);
        Data.Write(dictionary.Count);
        foreach (var (key, value) in dictionary)
        {
            Write(key);
            Write(value);
        }
    }

    /// <summary>
    /// Replaces the file. Entries of the old one that this save didn't write stay, behind the new ones:
    /// they belong to another version of the game, which may come back for them.
    /// </summary>
    public void Commit() => Host.Current.Storage.Rewrite(fileName, WithEntriesOf);

    private byte[] WithEntriesOf(byte[]? old)
    {
        if (old != null)
            foreach (var entry in new SaveFile(old).Entries)
                if (entry.IsIntact && !tags.Contains(entry.Tag))
                    Data.Write(old, entry.Start, entry.End - entry.Start);
        return bytes.ToArray();
    }

    private long Begin<T>(string tag, byte? collection = null)
    {
        tags.Add(tag);
        Data.Write(SaveFile.EntryMarker);
        Data.Write(tag);
        var length = bytes.Position;
        Data.Write(0);
        if (collection is { } kind)
            Data.Write(kind);
        Data.Write(SaveFile.TypeMarker);
        Data.Write(VZ_SaveTypesInit.Find<T>().Id);
        return length;
    }

    private void End(long length)
    {
        Data.Write(SaveFile.Terminator);
        var end = bytes.Position;
        bytes.Position = length;
        Data.Write((int)(end - length - sizeof(int)));
        bytes.Position = end;
    }

    private void WriteItems<T>(IReadOnlyCollection<T> items)
    {
        Data.Write(items.Count);
        var type = VZ_SaveTypesInit.Find<T>();
        foreach (var item in items)
            type.Write(item, this);
    }
}
