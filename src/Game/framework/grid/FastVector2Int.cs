/// <summary>A cell of a board, column and row, or the step between two cells. Rows grow upwards.</summary>
/// <remarks>
/// <see cref="Set"/>, <see cref="Add"/> and <see cref="Sub"/> change the value they are called on. On a property or a
/// readonly field that is a copy, and the change is lost.
/// </remarks>
public struct FastVector2Int(int x, int y) : IEquatable<FastVector2Int>
{
    public static readonly FastVector2Int Up = new(0, 1);
    public static readonly FastVector2Int Down = new(0, -1);
    public static readonly FastVector2Int Left = new(-1, 0);
    public static readonly FastVector2Int Right = new(1, 0);
    public static readonly FastVector2Int Zero = new(0, 0);
    public static readonly FastVector2Int One = new(1, 1);

    /// <summary>No cell.</summary>
    public static readonly FastVector2Int Invalid = new(-99999, -99999);

    public int x = x;
    public int y = y;

    public void Set(int x, int y)
    {
        this.x = x;
        this.y = y;
    }

    public FastVector2Int Add(FastVector2Int other) => this += other;

    public FastVector2Int Sub(FastVector2Int other) => this -= other;

    public readonly bool Valid() => this != Invalid;

    public static FastVector2Int operator +(FastVector2Int left, FastVector2Int right) =>
        new(left.x + right.x, left.y + right.y);

    public static FastVector2Int operator -(FastVector2Int left, FastVector2Int right) =>
        new(left.x - right.x, left.y - right.y);

    public static bool operator ==(FastVector2Int left, FastVector2Int right) => left.x == right.x && left.y == right.y;

    public static bool operator !=(FastVector2Int left, FastVector2Int right) => !(left == right);

    public readonly bool Equals(FastVector2Int other) => this == other;

    public override readonly bool Equals(object? obj) => obj is FastVector2Int other && this == other;

    public override readonly int GetHashCode() => x ^ y;

    public override readonly string ToString() => $"[{x},{y}]";
}
