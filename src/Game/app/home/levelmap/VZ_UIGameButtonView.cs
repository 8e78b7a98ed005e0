/*
 * Shows one level of the map in one of several looks, all built at once by Template and switched
 * on or off by ShowState. Init stores the state and the number, writes the number into all three
 * labels and calls ShowState. HandleCreated calls it too, so the button also has a valid look
 * before Init, when the state is still None. A tap raises StartLevelViewShowEvent, which carries
 * no level.
 */
using TamselFramework;

/// <summary>The button of one level on the level map: passed with its stars, current under a marker, or locked.</summary>
public sealed class VZ_UIGameButtonView : Component
{
    public GameGuanka gameGuanka { get; private set; }
    public int _level { get; private set; }

    /// <summary>The look of a level that is not passed, and that of a passed one.</summary>
    public required SceneObject OtherObj { get; init; }
    public required SceneObject DisableObj { get; init; }
    public required Text DisableLevel { get; init; }
    public required Text OtherLevel { get; init; }
    public required SceneObject TargetTip { get; init; }

    /// <summary>Covers the locked look of the current level.</summary>
    public required SceneObject HightLight { get; init; }
    public required SceneObject StarContaner { get; init; }
    public required List<SceneObject> StarList { get; init; }

    public static SceneObject Template()
    {
        const float numberY = 24, current = 1.25f;
        SceneObject passedNumber = Kit.Label("", 58, 120).At(0, numberY), number = Kit.Words("", 58, 120).Tinted("#7A6454").At(0, numberY);
        number.Text.Wrap = false;
        // Sides -1, 0 and 1 give x = -54, 0 and 54, with the middle star 10 lower. The list runs
        // from left to right, the order in which stars light up.
        List<SceneObject> stars = [.. Enumerable.Range(-1, 3).Select(side => Kit.Decor("score-star", 0.85f).At(54 * side, side == 0 ? -76 : -66))];
        var view = new VZ_UIGameButtonView
        {
            OtherObj = Kit.Picture("map-level-locked").Holding(number),
            DisableObj = Kit.Picture("map-level-passed").Holding(passedNumber),
            OtherLevel = number.Text,
            DisableLevel = passedNumber.Text,
            HightLight = Kit.Group("Current",
                Kit.Decor("rays", 0.95f).Tinted("#FFFFFFB0").Spins(20), Kit.Picture("map-level-current", current),
                Kit.Label("", 58 * current, 150).At(0, numberY * current)),
            TargetTip = Kit.Decor("map-marker").At(0, 170).Plays(new Clip("hop", 0.9f, loop: true).Y("", (0, 0), (0.45f, 30), (0.9f, 0))),
            StarContaner = Kit.Group("Stars", [.. stars]),
            StarList = stars,
        };
        // The highlight comes after the locked look, which stays active beneath it for the current
        // level.
        var button = Kit.Group("LevelButton", view.OtherObj, view.DisableObj, view.HightLight, view.StarContaner, view.TargetTip).With(view);
        return Kit.Press(button, static () => MarloEventManager.Instance.Raise(new StartLevelViewShowEvent()));
    }

    public void Init(GameGuanka state, int level)
    {
        (gameGuanka, _level) = (state, level);
        OtherLevel.Value = DisableLevel.Value = $"{level}";
        // The highlight may already be hidden by an earlier ShowState, so the search has to
        // include inactive objects; otherwise it would find no label.
        HightLight.GetInChildren<Text>(inactiveToo: true)!.Value = $"{level}";
        ShowState();
    }

    protected override void HandleCreated() => ShowState();

    private void ShowState()
    {
        DisableObj.Active = gameGuanka == GameGuanka.Pass;
        OtherObj.Active = !DisableObj.Active;
        HightLight.Active = TargetTip.Active = gameGuanka == GameGuanka.Cur;
        var button = Get<Button>()!;
        // A locked level keeps its button enabled but not interactable, whereas passed levels and
        // None have it disabled altogether.
        button.Enabled = gameGuanka is GameGuanka.Cur or GameGuanka.No_Pass;
        button.Interactable = gameGuanka == GameGuanka.Cur;

        // With None, the level may not be set yet, so the save is not asked.
        var stars = gameGuanka == GameGuanka.None ? 0 : VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarNum(_level);
        StarContaner.Active = stars > 0;
        // With 2 stars, indexes 0 and 1 light up and 2 stays dark.
        for (var i = 0; i < StarList.Count; i++)
            StarList[i].Active = i < stars;
    }
}
