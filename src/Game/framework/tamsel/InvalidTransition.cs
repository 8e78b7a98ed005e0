/*
 * Hands both calls to the class of the same name in MarloFramework, so validity is decided there
 * and not here.
 */
namespace TamselFramework;

/// <summary>The transition that leads nowhere.</summary>
public static class InvalidTransition
{
    public static MarloFramework.InvalidTransition GetInvalidTransitionInstance() =>
        MarloFramework.InvalidTransition.GetInvalidTransitionInstance();

    public static bool IsValidTransition(MarloFramework.IFSMTransition? transition) =>
        MarloFramework.InvalidTransition.IsValidTransition(transition);
}
