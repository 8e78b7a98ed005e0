/*
 * Shows one target of a level and follows its count. InitTarget comes first and sets picture and
 * number; SetTargetNumber then writes each new count and, at zero, swaps the number for the tick
 * through SetChecked.
 */
using Quarvel.LevelData;

namespace Quarvel.UI.Common;

/// <summary>One target: its picture and how many are left.</summary>
public sealed class QZ_TargetItem : Component
{
    public required Image targetImage { get; init; }
    public required Text targetNumber { get; init; }
    public required ClipPlayer targetAnim { get; init; }
    public SceneObject? targetCheck { get; init; }

    public LevelTarget levelTarget { get; private set; } = null!;

    public void InitTarget(LevelTarget target)
    {
        levelTarget = target;
        ShowPicture(targetImage, target);
        targetNumber.Value = $"{target.Count}";
    }

    public void SetTargetNumber(int count, bool playAnim)
    {
        targetNumber.Value = $"{count}";
        // Zero hides the number just written and plays the sound if there is a sound manager; the
        // clip below depends on playAnim alone.
        if (count == 0)
        {
            SetChecked();
            VZ_GameSoundManager.Instance?.PlaySFX("ReachLevel_Goal");
        }
        if (playAnim)
            targetAnim.Play("TargetCollectA1");
    }

    public void SetChecked()
    {
        targetNumber.Object.Active = false;
        if (targetCheck != null)
            targetCheck.Active = true;
    }

    /// <summary>Fits the picture of a target, of any shape, into the room that the image has.</summary>
    public static void ShowPicture(Image image, LevelTarget target)
    {
        if (VZ_UIUtilityManager.GetTargetPicPath((int)target.Type) is not { } path)
            return;
        image.Sprite = NodeTemplates.SpriteOf(path);
        if (image.Sprite is not { } sprite)
            return;
        // The smaller ratio keeps the shape: a sprite of 300 by 200 in a room of 150 by 150 is
        // halved to 150 by 100.
        var room = image.Object.Size;
        image.Object.Size = sprite.Size * MathF.Min(room.X / sprite.Size.X, room.Y / sprite.Size.Y);
    }
}
