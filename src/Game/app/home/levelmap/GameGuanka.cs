/// <summary>How a level stands for the player.</summary>
public enum GameGuanka
{
    None,
    Pass, // cleared
    Cur, // to be played next
    No_Pass, // locked
}
