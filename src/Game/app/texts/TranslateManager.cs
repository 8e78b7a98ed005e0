/// <summary>Texts in the player's language.</summary>
public sealed class TranslateManager : SimpleSingleton<TranslateManager>
{
    public string Translate(string textID) => textID;
}
