using TamselFramework;

/// <summary>Serves an animation of the won stars: its events call this for the sound of each.</summary>
public sealed class VZ_UIStarSound : Component
{
    private int starCount = 3;

    public string star1ClipName = "", star2ClipName = "", star3ClipName = "";

    /// <summary>The stars and their bursts, three each.</summary>
    public List<SceneObject> StarList { get; } = [];
    public List<SceneObject> FXStarList { get; } = [];

    public SceneObject StarFX { get; set; } = null!;

    public void SetStarCount(int count)
    {
        starCount = count;
        for (var i = 0; i < StarList.Count; i++)
            StarList[i].Active = FXStarList[i].Active = i < count;
        StarFX.Active = true;
    }

    public void Star1Finished() => FinishStar(1, star1ClipName);

    public void Star2Finished() => FinishStar(2, star2ClipName);

    public void Star3Finished() => FinishStar(3, star3ClipName);

    public void ToogleStarFx() => StarFX.Active = !StarFX.Active;

    private void FinishStar(int star, string clipName)
    {
        if (starCount < star)
            return;
        VZ_GameSoundManager.Instance?.PlaySFX(clipName);
        MarloEventManager.Instance.Raise(new UpdateStarInfoEvent(star, false));
    }
}
