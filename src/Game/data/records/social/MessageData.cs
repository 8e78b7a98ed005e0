/// <summary>A message between friends.</summary>
public sealed class MessageData
{
    public string FriendUDID = "";

    /// <summary>The level that a friend shall unlock, 0 for other messages.</summary>
    public int Value;

    public byte State;
    public long TimeTicks;

    public MessageData() { }

    public MessageData(string id, int v, MState s)
    {
        FriendUDID = id;
        Value = v;
        State = (byte)s;
        TimeTicks = UnbiasedTime.Instance.Now.Ticks;
    }

    public enum MState : byte { Request, Confirm, Ignore }
}
