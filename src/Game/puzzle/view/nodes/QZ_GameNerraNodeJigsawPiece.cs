/// <summary>
/// Shows the picture for its node's colour; ShowImages must be filled before Reset or ReSetColor.
/// </summary>
public sealed class QZ_GameNerraNodeJigsawPiece : QZ_GameNerraNode
{
    /// <summary>By colour.</summary>
    public IReadOnlyList<Sprite?> ShowImages = [];

    public override void Reset()
    {
        base.Reset();
        ReSetColor();
    }

    public void ReSetColor() => ImageForAni!.Sprite = ShowImages[ColorIndex()];
}
