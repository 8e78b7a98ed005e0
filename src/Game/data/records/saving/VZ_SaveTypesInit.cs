/*
 * Maps each storable type to the object that encodes its values and supplies the id written in
 * front of them. Readers and writers call Find, which takes the answer from a generic class that
 * looks in the table once per type, falls back to a shared encoding for enums and throws for the
 * rest. Composite types hand their parts back to the reader or writer, which comes through Find
 * again.
 */
using System.Globalization;

/// <summary>The types that a save file can hold.</summary>
public static class VZ_SaveTypesInit
{
    private static readonly Dictionary<Type, VZ_SaveType> types = Init();

    /// <exception cref="NotSupportedException">No save file can hold this type.</exception>
    public static VZ_SaveType<T> Find<T>() => Found<T>.Type;

    /// <summary>
    /// Each key must match the type argument of its value: the cast in Found checks that only when
    /// the type is first asked for. The names are hashed into the stored ids, so changing one makes
    /// existing entries of that type unreadable. A char goes out as a ushort because BinaryWriter
    /// would encode it as text of varying length and reject half of a surrogate pair.
    /// </summary>
    private static Dictionary<Type, VZ_SaveType> Init() => new()
    {
        [typeof(bool)] = new Plain<bool>("System.Boolean", static (data, value) => data.Write(value), static data => data.ReadBoolean()),
        [typeof(byte)] = new Plain<byte>("System.Byte", static (data, value) => data.Write(value), static data => data.ReadByte()),
        [typeof(int)] = new Plain<int>("System.Int32", static (data, value) => data.Write(value), static data => data.ReadInt32()),
        [typeof(long)] = new Plain<long>("System.Int64", static (data, value) => data.Write(value), static data => data.ReadInt64()),
        [typeof(float)] = new Plain<float>("System.Single", static (data, value) => data.Write(value), static data => data.ReadSingle()),
        [typeof(double)] = new Plain<double>("System.Double", static (data, value) => data.Write(value), static data => data.ReadDouble()),
        [typeof(char)] = new Plain<char>("System.Char", static (data, value) => data.Write((ushort)value), static data => (char)data.ReadUInt16()),
        [typeof(decimal)] = new Plain<decimal>("System.Decimal", static (data, value) => data.Write(value), static data => data.ReadDecimal()),
        [typeof(sbyte)] = new Plain<sbyte>("System.SByte", static (data, value) => data.Write(value), static data => data.ReadSByte()),
        [typeof(short)] = new Plain<short>("System.Int16", static (data, value) => data.Write(value), static data => data.ReadInt16()),
        [typeof(ushort)] = new Plain<ushort>("System.UInt16", static (data, value) => data.Write(value), static data => data.ReadUInt16()),
        [typeof(uint)] = new Plain<uint>("System.UInt32", static (data, value) => data.Write(value), static data => data.ReadUInt32()),
        [typeof(ulong)] = new Plain<ulong>("System.UInt64", static (data, value) => data.Write(value), static data => data.ReadUInt64()),
        // A file can't hold a missing text, and one of them must not keep the whole record from being saved.
        [typeof(string)] = new Plain<string>("System.String", static (data, value) => data.Write(value ?? ""), static data => data.ReadString()),
        [typeof(MessageData)] = new VZ_SaveType_MessageData(),
        [typeof(NoticeData)] = new VZ_SaveType_NoticeData(),
        [typeof(IAPData)] = new VZ_SaveType_IAPData(),
        [typeof(VZ_Quest)] = new VZ_SaveType_Quest(),
        [typeof(MyReward)] = new VZ_SaveType_Reward(),
        [typeof(RewardList)] = new VZ_SaveType_RewardList(),
    };

    private static class Found<T>
    {
        /// <summary>
        /// The table comes before the enum test, so an enum could be given an entry of its own;
        /// IAPState has none and gets an EnumType.
        /// </summary>
        public static readonly VZ_SaveType<T> Type =
            types.TryGetValue(typeof(T), out var type) ? (VZ_SaveType<T>)type
            : typeof(T).IsEnum ? new EnumType<T>()
            : throw new NotSupportedException($"A save file can't hold {typeof(T)}.");
    }

    private sealed class Plain<T>(string name, Action<BinaryWriter, T> write, Func<BinaryReader, T> read) : VZ_SaveType<T>(name)
    {
        public override void Write(T value, VZ_SaveWriter writer) => write(writer.Data, value);

        public override T Read(VZ_SaveReader reader) => read(reader.Data);
    }

    /// <summary>
    /// All enums handled here share one id, so the type check on reading can't tell one enum from
    /// another. Each value takes four bytes whatever its underlying type: IAPState.Verified is
    /// stored as 3.
    /// </summary>
    private sealed class EnumType<T>() : VZ_SaveType<T>("System.Enum")
    {
        public override void Write(T value, VZ_SaveWriter writer) => writer.Data.Write(Convert.ToInt32(value, CultureInfo.InvariantCulture));

        /// <summary>
        /// ToObject accepts numbers that the enum doesn't define: a stored 5 comes back as an
        /// IAPState without a name.
        /// </summary>
        public override T Read(VZ_SaveReader reader) => (T)Enum.ToObject(typeof(T), reader.Data.ReadInt32());
    }
}
