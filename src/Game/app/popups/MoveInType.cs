/// <summary>How the body of a popup comes and goes.</summary>
public enum MoveInType
{
    Line, // from the side
    Y_Line, // from above
    Fade,
    Scale,
}
