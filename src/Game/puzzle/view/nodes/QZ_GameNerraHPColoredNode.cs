/// <summary>The same with a colour: its pictures stand in colour order, level by level.</summary>
public sealed class QZ_GameNerraHPColoredNode : QZ_GameNerraHPNode
{
    private const int Colours = 6;

    public string EffectPrefix = "";

    private int Levels => HPTextures.Count / Colours;

    public override Sprite? GetCurrentHPTexture() =>
        HP <= 0 ? TargetSprite ?? HPTextures[ColorIndex()] : HPTextures[(Math.Min(HP, Levels) - 1) * Colours + ColorIndex()];

    public override string GetPoppingEffName() =>
        EffectPrefix == "" || HP >= Levels ? "" : $"{EffectPrefix}_{((NodeValue)ColorIndex()).ToString().ToLowerInvariant()}_{Math.Max(HP, 0) + 1:00}";
}
