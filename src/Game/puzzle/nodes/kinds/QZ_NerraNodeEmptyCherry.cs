/// <summary>
/// Behaves exactly as its base does; only the type differs.
/// </summary>
public sealed class QZ_NerraNodeEmptyCherry : QZ_NerraNodeCherry;
