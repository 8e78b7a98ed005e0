/// <summary>A planet that throws again and again. Nothing takes it off the board.</summary>
public sealed class QZ_NerraNodeJupiter : QZ_NerraNodeSurpriseBox
{
    public override bool IsHard() => true;
}
