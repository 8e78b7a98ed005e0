/// <summary>
/// Passes hits to its owner entirely through inherited QZ_NerraSubNode code.
/// </summary>
public sealed class QZ_NerraSubPCornBox : QZ_NerraSubNode;
