/// <summary>Lies over everything, to show which cells may be picked.</summary>
public sealed class QZ_GameNerraNoMaskPan : QZ_GameNerraOutlinePan
{
    protected override string Layer => "TUTORIAL_LAYER";
}
