/*
 * Counts a text up to a final score while a sound plays. SetFinalScoreAndDuration has to come
 * before StartPopping, as it sets the speed. HandleFrame and the Sound routine share isPopping:
 * the first clears it when the count passes the score, and the second then stops the sound 0.2
 * seconds later. The passed time is cleared only by ResetText, so call that before counting again.
 */
using System.Collections;

/// <summary>Counts from 0 to a score in a given time, with a sound.</summary>
public sealed class VZ_PoppingScore : Component
{
    private Text text = null!;
    private int score, finalScore;
    private bool isPopping;
    private float passingTime, speed;

    public string poppingSoundName { get; init; } = "";

    /// <summary>
    /// A score of 500 in 2 seconds gives a speed of 250 a second.
    /// </summary>
    public void SetFinalScoreAndDuration(int score, float duration) => (finalScore, speed) = (score, score / duration);

    public void StartPopping()
    {
        isPopping = true;
        StartRoutine(Sound());
    }

    public void ResetText()
    {
        (score, passingTime, isPopping) = (0, 0, false);
        text.Value = "0";
    }

    protected override void HandleCreated()
    {
        text = Get<Text>()!;
        ResetText();
    }

    protected override void HandleFrame()
    {
        if (!isPopping)
            return;
        passingTime += Time.Delta;
        score = (int)(passingTime * speed);
        if (score > finalScore)
            (score, isPopping) = (finalScore, false);
        text.Value = $"{score}";
    }

    protected override void HandleDisabled() => VZ_GameSoundManager.Instance?.StopSFX(poppingSoundName);

    private IEnumerator Sound()
    {
        VZ_GameSoundManager.Instance?.PlaySFX(poppingSoundName);
        while (isPopping)
            yield return null;
        yield return Wait.Seconds(0.2f);
        VZ_GameSoundManager.Instance?.StopSFX(poppingSoundName);
    }
}
