namespace Quarvel.UI;

/// <summary>The score bar with its stars. What it shows is the result of the level.</summary>
public sealed partial class QZ_NerraHUD
{
    /// <summary>Part of the bar that fills in a second.</summary>
    private const float BarSpeed = 0.3f;

    /// <summary>How full the bar is at one, two and three stars.</summary>
    private static readonly float[] StarPosition = [0.33f, 0.67f, 1];

    private float _targetProgress;

    public required ProgressBar progressBar { get; init; }

    /// <summary>The won stars; each is shown once it has been reached.</summary>
    public required List<SceneObject> stars { get; init; }

    private void OnScoreChanged(OnScoreChangedEvent e)
    {
        var score = Math.Max(0, e.Score);
        var steps = QZ_NerraGameMain.Instance.Level.Data!.StarScore;
        var count = 3;
        while (count > 0 && score < steps[count - 1])
            count--;

        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        if (count != info.Star)
            VZ_GameSoundManager.Instance?.PlaySFX("GetScoreStar");
        info.Star = count;
        for (var i = 0; i < count; i++)
            stars[i].Active = true;
        _targetProgress = count switch
        {
            3 => 1,
            0 => StarPosition[0] * score / steps[0],
            _ => StarPosition[count - 1]
                + (StarPosition[count] - StarPosition[count - 1]) * (score - steps[count - 1]) / (steps[count] - steps[count - 1]),
        };
    }

    /// <summary>Only the way up is smooth.</summary>
    private void MoveScoreBar()
    {
        if (progressBar.Value != _targetProgress)
            progressBar.Value = MathF.Min(_targetProgress, progressBar.Value < _targetProgress ? progressBar.Value + BarSpeed * Time.Delta : 1);
    }
}
