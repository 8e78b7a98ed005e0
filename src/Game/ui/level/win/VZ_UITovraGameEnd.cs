/// <summary>Another form of the win: level number, score and stars. It leads on like the prize of a level.</summary>
public sealed class VZ_UITovraGameEnd : VZ_UIMoveAnimationView
{
    private int starCount;

    public required List<SceneObject> starList { get; init; }
    public required Text levelScore { get; init; }
    public required Text levelNumMesh { get; init; }

    /// <summary>Knows a trigger for each number of stars.</summary>
    public required Animator CharacterWin { get; init; }

    public override void Show()
    {
        VZ_NetworkHost.Instance.StartRoutine(VZ_NetworkHost.Instance.crUpdateTeamInfo());
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        TranslateManager.Instance.InitTextComponent(levelNumMesh, $"{LanguageEnum.UI_Common_Level}", (int)VZ_UserStatusManager.Instance.GetLastVisitedLevel());
        levelScore.Value = $"{info.Score}";
        base.Show();
        starCount = Math.Max(info.Star, 1);
        for (var i = 0; i < starCount; i++)
            starList[i].Active = true;
        CharacterWin.SetTrigger($"star_{starCount}");
        VZ_GameSoundManager.Instance?.PlaySFX("LogoMusic");
    }

    public override bool IfShowOpenSound() => false;

    public void PostWin()
    {
        Close();
        LevelExit.TryShowTurntableView();
    }

    public void PlayStarSound(int index) => VZ_GameSoundManager.Instance?.PlaySFX($"GetStar_{starCount}");
}
