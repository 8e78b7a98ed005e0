/// <summary>Gives a row of the game-data file its key and its names in code.</summary>
public abstract class VZ_GDEDataWrapper<T> : VZ_GameDataManager.IDataWrapper where T : class
{
    protected T mGDEData = null!;

    public virtual int Id => -1;

    /// <summary>Runs once; wrappers that derive something from the row do it here.</summary>
    public virtual void SetData(T data) => mGDEData = data;
}
