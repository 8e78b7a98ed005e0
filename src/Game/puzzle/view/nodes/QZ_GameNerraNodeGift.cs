public sealed class QZ_GameNerraNodeGift : QZ_GameNerraNode
{
    /// <summary>By colour.</summary>
    public IReadOnlyList<Sprite?> ImageSprites = [];

    public override void Reset()
    {
        base.Reset();
        ImageForAni!.Sprite = ImageSprites[ColorIndex()];
    }
}
