/// <summary>
/// Puts the outline pieces of foam among the nodes' own layer.
/// </summary>
public sealed class QZ_GameNerraFoamPan : QZ_GameNerraOutlinePan
{
    protected override string Layer => "NodeLayer";
}
