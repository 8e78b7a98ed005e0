namespace TamselFramework;

/// <summary>A transition is known by the state it leads to.</summary>
public class FSMTransition(int targetId) : MarloFramework.FSMTransition(targetId);
