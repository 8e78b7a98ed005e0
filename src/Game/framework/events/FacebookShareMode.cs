/// <summary>
/// Tells the listeners of ShareFinishedEvent which kind of share has ended.
/// </summary>
public enum FacebookShareMode
{
    None = 0,
    PassLevel = 1,
    PassFriend = 2,
    GetCharacter = 3,
}
