/// <summary>
/// Gives read-only access to one tutorial row, keyed by its id.
/// </summary>
public sealed class VZ_GameDataTutorial : VZ_GDEDataWrapper<GDETutorialData>
{
    public override int Id => mGDEData.id;
    public int Chapter => mGDEData.chapter;
    public int Step => mGDEData.step;
}
