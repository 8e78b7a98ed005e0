/// <summary>The base of the scene model.</summary>
public abstract class QZ_NerraScene
{
    /// <summary>Directions on the grid; y grows upwards. Among equal priorities the higher number is tried first.</summary>
    public enum PuzzleDir
    {
        Down = 0,
        Left = 1,
        Up = 2,
        Right = 3,
        Count = 4,
        DownLeft = 5,
        DownRight = 6,
        UpLeft = 7,
        UpRight = 8,
        TeleportFrom = 9,
        TeleportTo = 10,
        None = 11,
    }
}
