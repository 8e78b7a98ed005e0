/// <summary>What a running tutorial allows.</summary>
public static class TutorialBlackBoard
{
    public static bool IsBlockCanClick(QZ_NerraBlockInstance block) => true;
}
