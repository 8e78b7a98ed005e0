/// <summary>A plain object that is made by the first access to <see cref="Instance"/> and lives until <see cref="Destroy"/>.</summary>
public abstract class SimpleSingleton<T> where T : SimpleSingleton<T>, new()
{
    private static readonly PerHost<T?> instance = new();

    // Runs after the field initialisers of the derived class and before the body of its constructor.
    protected SimpleSingleton() => Init();

    public static T Instance => instance.Value ??= new T();

    public static bool HasInstance => instance.Value != null;

    /// <summary>Does nothing: <c>X.Instance.Touch()</c> makes the object at a chosen moment.</summary>
    public void Touch() { }

    /// <summary>Builds the state. It must not use <see cref="Instance"/>, which is set only afterwards.</summary>
    public virtual void Init() { }

    /// <summary>Forgets the object, so that the next access makes a fresh one.</summary>
    public virtual void Destroy() => instance.Value = null;
}
