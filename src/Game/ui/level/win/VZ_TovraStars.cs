/*
 * Lights the first stars of a list and darkens the rest. ShowStars does nothing when asked for the
 * number it already holds; otherwise it darkens the tail, then lights the others at once or by
 * timers that share a countdown.
 */
using TamselFramework;

/// <summary>A row of stars of which some are lit, at once or one by one.</summary>
public sealed class VZ_TovraStars : VZ_BehaviourEx
{
    private const float Pause = 0.45f;

    private int nowStarsNum, oneByOneNum;

    public List<Image> starsList { get; init; } = [];
    public Sprite? lightStar { get; init; }
    public Sprite? darkStar { get; init; }

    public void ShowStars(int starNumber, bool needPopAnimation, bool needOneByOne)
    {
        if (starNumber == nowStarsNum)
            return;
        nowStarsNum = Math.Min(starNumber, starsList.Count);
        for (var i = nowStarsNum; i < starsList.Count; i++)
            Put(i, darkStar, needPopAnimation);
        if (!needOneByOne)
        {
            for (var i = 0; i < nowStarsNum; i++)
                Put(i, lightStar, needPopAnimation);
            return;
        }
        oneByOneNum = nowStarsNum;
        // The countdown gives each timer its star, so they must fire in order: with three, the
        // indexes are 3 - 3 = 0, then 1, then 2.
        for (var i = 0; i < nowStarsNum; i++)
            EngineTimer.Start(this, i * Pause, () => Put(nowStarsNum - oneByOneNum--, lightStar, true));
    }

    protected override void HandleDestroyed() => starsList.ForEach(static star => star.Sprite = null);

    private void Put(int index, Sprite? sprite, bool pops)
    {
        starsList[index].Sprite = sprite;
        if (pops)
            starsList[index].Get<TweenAnimation>()?.Play();
    }
}
