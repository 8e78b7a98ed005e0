/// <summary>How values of one type lie in a save file. The id and the encoding bind every file ever written.</summary>
public abstract class VZ_SaveType(string typeName)
{
    /// <summary>Stands in front of each stored value, so that a value is never read as another type.</summary>
    public int Id { get; } = (int)Hash(typeName);

    private static uint Hash(string name)
    {
        var hash = (uint)name.Length;
        if (hash == 0)
            return 0;

        for (var i = 0; i + 1 < name.Length; i += 2)
        {
            hash += name[i];
            hash = (hash << 16) ^ ((uint)name[i + 1] << 11) ^ hash;
            hash += hash >> 11;
        }
        if (name.Length % 2 == 1)
        {
            hash += name[^1];
            hash ^= hash << 11;
            hash += hash >> 17;
        }
        hash ^= hash << 3;
        hash += hash >> 5;
        hash ^= hash << 4;
        hash += hash >> 17;
        hash ^= hash << 25;
        return hash + (hash >> 6);
    }
}

/// <inheritdoc/>
public abstract class VZ_SaveType<T>(string typeName) : VZ_SaveType(typeName)
{
    public abstract void Write(T value, VZ_SaveWriter writer);

    public abstract T Read(VZ_SaveReader reader);
}
