/// <summary>A manager made on first use. It is stored before its <see cref="Init"/> runs, because that comes back to <see cref="Instance"/>.</summary>
public abstract class LazyManager<T> where T : LazyManager<T>, new()
{
    private static readonly PerHost<T?> instance = new();

    public static T Instance
    {
        get
        {
            if (instance.Value is { } made)
                return made;

            var manager = instance.Value = new T();
            try
            {
                manager.Init();
            }
            catch
            {
                // Half a manager would fail for ever. The next access may find more room on the disk.
                instance.Value = null;
                throw;
            }
            return manager;
        }
    }

    protected virtual void Init() { }
}
