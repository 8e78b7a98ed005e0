using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>One key of the cloud record: how it is written, checked and read back.</summary>
/// <param name="Fits">Whether a value that has come is of the key's kind and width.</param>
/// <param name="Restore">Gets the whole record, in which the key may be missing.</param>
internal sealed record CloudKey(string Name, Func<JsonNode> Write, Func<JsonNode?, bool> Fits, Action<JsonObject> Restore)
{
    /// <summary>Far from the calendar's end, since the game adds to its times: a pack to the end of unlimited lives, say.</summary>
    private static readonly long LatestTime = new DateTime(3000, 1, 1).Ticks;

    public bool IsRequired { get; init; }

    public static CloudKey Int<T>(string name, Func<T> get, Action<long> set, int missing = 0) where T : IBinaryInteger<T> =>
        new(name, () => long.CreateChecked(get()), static value => value.Int() != null, misc => set(VZ_NetworkHost.TryGetJsonInt(misc, name, missing)));

    /// <summary>Takes only what a status slot can hold: with anything else the next start would find the save damaged.</summary>
    public static CloudKey Long(string name, Func<long> get, Action<long> set, bool mayBeNegated = false) => new(
        name,
        () => get(),
        value => value.Long() is { } ticks && VZ_UserStatus.IsPossible(ticks, mayBeNegated) && Math.Abs(ticks) < LatestTime,
        misc => set(VZ_NetworkHost.TryGetJsonLong(misc, name)));

    /// <summary>A text that was never set travels as null.</summary>
    public static CloudKey Text(string name, Func<string> get, Action<string> set) =>
        new(name, () => get(), static value => value is null || value.Text() != null, misc => set(VZ_NetworkHost.TryGetJsonString(misc, name)));

    /// <param name="reset">For a record without the key.</param>
    public static CloudKey Ints<T>(string name, Func<List<T>> get, Action<JsonArray> set, Action? reset = null) =>
        new(name, () => get().ToJsonArray(), static value => value.Ints() != null, misc =>
        {
            if (misc[name] is JsonArray list)
                set(list);
            else if (!misc.ContainsKey(name))
                reset?.Invoke();
        });

    public static CloudKey Flags(string name, Func<List<bool>> get, Action<JsonArray?> set) => new(
        name,
        () => get().ToJsonArray(),
        static value => value is JsonArray list && list.All(static flag => flag?.GetValueKind() is JsonValueKind.True or JsonValueKind.False),
        misc => set(misc[name] as JsonArray));
}
