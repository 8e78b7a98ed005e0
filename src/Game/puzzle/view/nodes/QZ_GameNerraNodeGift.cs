/*
 * Shows a gift in its node's colour and triggers a sound cue when it pops by a tap.
 */
using TamselFramework;

public sealed class QZ_GameNerraNodeGift : QZ_GameNerraNode
{
    /// <summary>By colour.</summary>
    public IReadOnlyList<Sprite?> ImageSprites = [];

    public override void Reset()
    {
        base.Reset();
        // The list needs an entry for each colour index in use before Reset runs.
        ImageForAni!.Sprite = ImageSprites[ColorIndex()];
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        // Asked first, so that nothing base.DoPop changes can alter the answer.
        var isTapped = IsTapped(popMethod);
        base.DoPop(popMethod, finish);
        if (isTapped)
            PuzzleAudioLogicHandler.Instance.TriggerHighLevel();
    }
}
