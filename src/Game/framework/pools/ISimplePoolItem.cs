public interface ISimplePoolItem
{
    /// <summary>Set when lent; its user clears it to hand the item back.</summary>
    bool isUsed { get; set; }
}
