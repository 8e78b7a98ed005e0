/// <summary>
/// One reward tier; VZ_GameEventManager compares Flower with the score to pick it.
/// </summary>
public sealed class VZ_GameDataEvent : VZ_GDEDataWrapper<GDEEventData>
{
    public override int Id => mGDEData.id;
    public IReadOnlyList<int> Reward => mGDEData.reward;
    public IReadOnlyList<int> Count => mGDEData.count;
    public int Flower => mGDEData.flower;
}
