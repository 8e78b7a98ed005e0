/*
 * Plays the clip that matches the side from which the foam comes, and clears the skeleton when
 * disabled.
 */
using static QZ_NerraScene;

/// <summary>Foam that creeps onto a cell.</summary>
public sealed class QZ_GameNerraNodeFoamFX : Component
{
    private static readonly IReadOnlyDictionary<PuzzleDir, string> EFFECT_CONFIG = new Dictionary<PuzzleDir, string>
    {
        [PuzzleDir.Left] = "in_left", [PuzzleDir.Right] = "in_right", [PuzzleDir.Up] = "in_up", [PuzzleDir.Down] = "in_down",
    };

    public required Skeleton skeletonAni;

    public void PlayEffect(PuzzleDir dir)
    {
        // Looked up before the timer starts, so a direction without a clip throws in the caller.
        var clip = EFFECT_CONFIG[dir];
        LogicTimer.Instance.StartTimer(0, () =>
        {
            // The object may be gone when the timer fires.
            if (this.IsAlive())
                skeletonAni.Play(clip);
        });
    }

    protected override void HandleDisabled() => skeletonAni.Clear();
}
