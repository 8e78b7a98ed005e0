/// <summary>What one layer made of a hit.</summary>
public enum PopResult
{
    /// <summary>No layer of the kind took part.</summary>
    NotAppear = 0,

    /// <summary>It refused the hit.</summary>
    NotPop = 1,

    /// <summary>It took the hit and is still there.</summary>
    NotDestroy = 2,
    Destroy = 3,
}
