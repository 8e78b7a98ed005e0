/// <summary>What one entry of a lesson does when its turn comes, and which event completes it.</summary>
public class TutorialSingleAction
{
    public int tutorialID { get; set; }
    public int actionID { get; set; }

    public virtual void StartAction() { }

    /// <summary>Whether it is complete. Most are on the first event that they are asked about.</summary>
    public virtual bool OnGameEvent(GameTutorialEvent e) => true;
}
