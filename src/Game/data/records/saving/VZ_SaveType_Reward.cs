/// <summary>
/// Stores a reward as its type, an enum kept as an int, and then its value.
/// </summary>
internal sealed class VZ_SaveType_Reward() : VZ_SaveType<MyReward>("MyReward")
{
    public override void Write(MyReward value, VZ_SaveWriter writer)
    {
        writer.Write(value.type);
        writer.Write(value.value);
    }

    public override MyReward Read(VZ_SaveReader reader) => new(reader.Read<GiftType>(), reader.Read<int>());
}
