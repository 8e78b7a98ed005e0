/// <summary>A pair that is shared by reference.</summary>
public sealed class VZ_Vec2<T>(T x, T y)
{
    public T x = x;
    public T y = y;

    public override string ToString() => $"[{x}, {y}]";
}
