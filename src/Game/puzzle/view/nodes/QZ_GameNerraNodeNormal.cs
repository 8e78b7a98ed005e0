/*
 * Swaps a tile's picture between plain and item hints through ResetIndicate, which skips repeated
 * requests. Reset, leaving idle and popping return it to plain.
 */
using TamselFramework;

/// <summary>A coloured tile. Its picture also hints at the item that its group would become.</summary>
public class QZ_GameNerraNodeNormal : QZ_GameNerraNode
{
    public Sprite? SpriteNormal;
    public Sprite? SpriteH1;
    public Sprite? SpriteV1;
    public Sprite? SpriteArea3;
    public Sprite? SpriteCross;
    public Sprite? SpriteAll;
    public Sprite? SpriteSuperGun;

    /// <summary>
    /// The type last asked for, even if its sprite was missing and the plain one stood in.
    /// </summary>
    private NodeType shown;

    public override void Reset()
    {
        base.Reset();
        // Differs from None, so the next call cannot return early and does set the sprite on a
        // reused view.
        shown = NodeType.Count;
        ResetIndicate(NodeType.None);
    }

    /// <summary>Anything but an item shows the plain tile.</summary>
    public void ResetIndicate(NodeType type)
    {
        if (type == shown)
            return;
        shown = type;
        var hint = type switch
        {
            NodeType.H1 => SpriteH1,
            NodeType.V1 => SpriteV1,
            NodeType.Area3 => SpriteArea3,
            NodeType.Cross => SpriteCross,
            NodeType.All => SpriteAll,
            NodeType.SuperGun => SpriteSuperGun,
            _ => null,
        };
        // A hint without a sprite falls back to the plain tile; if that is missing too, the old
        // picture stays.
        if ((hint ?? SpriteNormal) is { } sprite)
            ImageForAni!.Sprite = sprite;
    }

    public override void OnLeavingIdle() => ResetIndicate(NodeType.None);

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("Cube_Clear");
        var isTapped = IsTapped(popMethod);
        base.DoPop(popMethod, finish);
        if (isTapped)
            PuzzleAudioLogicHandler.Instance.TriggerHighLevel();
        ResetIndicate(NodeType.None);
    }
}
