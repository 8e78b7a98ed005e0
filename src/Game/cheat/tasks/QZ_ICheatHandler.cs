/// <summary>Adds a game's own tasks when the manager is made.</summary>
public interface QZ_ICheatHandler
{
    void Init(QZ_CheatManager manager);
}
