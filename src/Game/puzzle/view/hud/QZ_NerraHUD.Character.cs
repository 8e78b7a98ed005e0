/*
 * Runs the fox's animations as one routine at a time, held in charCoroutine. SetCharAnim, called
 * directly or through the event, stops that routine and starts another; an animation that is not
 * looped waits out its length and then hands over to the endless idle routine.
 */
using System.Collections;

namespace Quarvel.UI;

/// <summary>The fox behind the counter, who watches the game.</summary>
public sealed partial class QZ_NerraHUD
{
    public const string IDLE_1 = "match_idle", IDLE_2 = "match_perfect", BIG_ITEM = "match_comeon", WIN_GAME = "match_dance";

    private Routine? charCoroutine;

    public required Skeleton charSkeleton { get; init; }

    /// <summary>Plays one animation; unless it is looped, the idle ones follow.</summary>
    public void SetCharAnim(string name, bool loop)
    {
        StopRoutine(charCoroutine);
        charCoroutine = StartRoutine(PlayCharAnim(name, loop));
    }

    private void OnCharAnim(OnCharAnimEvent e) => SetCharAnim(e.AnimName, e.Loop);

    private void PlayIdle() => charCoroutine = StartRoutine(Idle());

    private IEnumerator Idle()
    {
        while (true)
        {
            foreach (var name in (string[])[IDLE_1, IDLE_2])
            {
                charSkeleton.Play(name);
                yield return Wait.Seconds(charSkeleton.Length(name));
            }
        }
    }

    private IEnumerator PlayCharAnim(string name, bool loop)
    {
        charSkeleton.Play(name, loop);
        // A looped animation ends the routine here, so it stays until the next SetCharAnim.
        if (loop)
            yield break;
        yield return Wait.Seconds(charSkeleton.Length(name));
        PlayIdle();
    }
}
