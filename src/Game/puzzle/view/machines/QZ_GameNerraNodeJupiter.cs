/// <summary>
/// A planet that throws out what it holds and stays. That hit reaches it with fresh hit points, so it plays the clip of the
/// highest level.
/// </summary>
public sealed class QZ_GameNerraNodeJupiter : QZ_GameNerraNodeHPSpine;
