/*
 * Plays a sound as the collectable starts to drop out, then leaves the rest to the base class.
 */
using TamselFramework;

/// <summary>A collectable.</summary>
public sealed class QZ_GameNerraNodeSpice : QZ_GameNerraNode
{
    public override void OnDropOutStart(Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("ObtainFrame");
        base.OnDropOutStart(finish);
    }
}
