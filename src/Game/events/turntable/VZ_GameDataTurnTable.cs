/// <summary>One prize of one wheel.</summary>
public sealed class VZ_GameDataTurnTable : VZ_GDEDataWrapper<GDETurntableData>
{
    public override int Id => mGDEData.id;

    /// <summary>The wheel, as a value of <see cref="SpinMode"/>.</summary>
    public int TableType => mGDEData.spin_type;

    /// <summary>An item id.</summary>
    public int Reward => mGDEData.reward_content_id;

    /// <summary>The slot, from 1.</summary>
    public int Position => mGDEData.position;

    /// <summary>Of cash the thousandths before the standard multiplier.</summary>
    public int Number => mGDEData.reward_num;
    public int TableWeight => mGDEData.table_weight;

    /// <summary>The percentage that the odds page shows. The draw never reads it.</summary>
    public float Probability => mGDEData.probability;

    public bool IsCash => Reward == VZ_UserItem.dollarId;
    public bool IsCoins => Reward == VZ_UserItem.diamondId;

    /// <summary>What it would pay now. Cash shrinks as the balance grows, so ask before it is granted.</summary>
    public int PaidAmount => IsCash || IsCoins ? VZ_UserDollarManager.Instance.GetDollar(Number, withStandard: IsCash) : Number;
}
