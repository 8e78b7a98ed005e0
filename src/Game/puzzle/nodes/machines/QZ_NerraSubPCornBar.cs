/// <summary>
/// Shares its owner's hit points through QZ_NerraSubNode, adding no behaviour.
/// </summary>
public sealed class QZ_NerraSubPCornBar : QZ_NerraSubNode;
