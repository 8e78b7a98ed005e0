/// <summary>The causes of a pop.</summary>
[Flags]
public enum EliminateType
{
    None = 0,
    PlayerClick = 1,
    SelfPop = 2,
    Item = 4,
    Power = 8,
    FinalPop = 16,
    SilencePop = 32,
}
