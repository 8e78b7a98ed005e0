/// <summary>
/// Holds a changeable gift; Valid is worked out on each read.
/// </summary>
public sealed class MyReward(GiftType type, int value)
{
    public GiftType type = type;
    public int value = value;

    public bool Valid => type != GiftType.error && value > 0;
}
