/*
 * Lets code fade through Alpha alone, or tint through Color too.
 */
namespace Engine;

public interface IFading
{
    float Alpha { get; set; }
}

public interface IColored : IFading
{
    Color Color { get; set; }
}
