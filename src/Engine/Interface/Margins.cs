/*
 * Holds the room a layout leaves around its children.
 */
namespace Engine;

public readonly record struct Margins(float Left, float Right, float Top, float Bottom)
{
    public Margins(float all) : this(all, all, all, all) { }

    /// <summary>
    /// Sums opposite sides: 10 all round gives 20, 20.
    /// </summary>
    public Vector2 Size => new(Left + Right, Top + Bottom);
}
