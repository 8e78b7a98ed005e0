/// <summary>Says whether an event starts a lesson.</summary>
public interface ICondition
{
    bool CheckCondition(GameTutorialEvent e);
}
