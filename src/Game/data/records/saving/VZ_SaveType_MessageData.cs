/// <summary>
/// Stores a message as four values back to back with no names between them, so Read has to take
/// them in the order and with the types that Write uses.
/// </summary>
internal sealed class VZ_SaveType_MessageData() : VZ_SaveType<MessageData>("MessageData")
{
    public override void Write(MessageData value, VZ_SaveWriter writer)
    {
        writer.Write(value.FriendUDID);
        writer.Write(value.Value);
        writer.Write(value.State);
        writer.Write(value.TimeTicks);
    }

    public override MessageData Read(VZ_SaveReader reader) => new()
    {
        FriendUDID = reader.Read<string>(),
        Value = reader.Read<int>(),
        State = reader.Read<byte>(),
        TimeTicks = reader.Read<long>(),
    };
}
