namespace Engine;

/// <summary>
/// A static value that belongs to the running host. When another host starts, the value begins anew,
/// so a test or a second game in one process finds nothing left over from the first.
/// </summary>
public sealed class PerHost<T>
{
    private readonly Func<T>? create;
    private int generation = -1;
    private T value = default!;

    /// <summary>Starts as the default of <typeparamref name="T"/>.</summary>
    public PerHost() { }

    /// <summary>Starts as what <paramref name="create"/> makes, on first use.</summary>
    public PerHost(Func<T> create) => this.create = create;

    public T Value
    {
        get
        {
            if (generation != Host.Generation)
            {
                generation = Host.Generation;
                value = default!;
                if (create != null)
                    value = create();
            }
            return value;
        }
        set
        {
            generation = Host.Generation;
            this.value = value;
        }
    }
}
