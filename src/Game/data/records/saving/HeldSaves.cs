/// <summary>
/// Holds all saves back until it is disposed, and then writes each changed record once. The status record goes last, because it has
/// the cleared level: a process that ends in between leaves the old level, never the new level with the old stars.
/// </summary>
public sealed class HeldSaves : IDisposable
{
    private static readonly PerHost<HeldSaves?> current = new();

    private readonly List<VZ_UserData> records = [];

    /// <summary>Inside another one, it leaves the writing to that.</summary>
    public HeldSaves() => current.Value ??= this;

    public void Dispose()
    {
        if (current.Value != this)
            return;
        current.Value = null;
        foreach (var record in records.OrderBy(static record => record is VZ_UserStatus))
            record.Save();
    }

    /// <returns>False when saves are not held.</returns>
    internal static bool TryHold(VZ_UserData record)
    {
        if (current.Value is not { } held)
            return false;
        if (!held.records.Contains(record))
            held.records.Add(record);
        return true;
    }
}
