/// <summary>The fox and his speech bubble. It takes the pointer from what it hides; the button of a note lies above it.</summary>
public sealed partial class VZ_UITutorialBox : TutorialPanel<TutorialDialogHide>
{
    public const string Panel = "XQ_T_TextBg3";

    private const float OutOfSight = -1500, FontSize = 70;

    private static readonly Color textColor = new(0.545f, 0.373f, 0.396f, 1);

    private bool isShow;

    public required Skeleton Character { get; init; }
    public required Animator anim { get; init; }

    /// <summary>What slides in and out.</summary>
    public required SceneObject DialogObj { get; init; }
    public required Curve moveCurve { get; init; }
    public required float InTime { get; init; }
    public required Text normalText { get; init; }

    /// <summary>Shows while a tap anywhere goes on.</summary>
    public required SceneObject NextMark { get; init; }

    /// <param name="actionID">The step of the lesson's chapter.</param>
    public void SetUp(int tutorialID, int actionID)
    {
        if (VZ_GameTutorialManager.Instance.GetTutorial(tutorialID, actionID) is { } row)
            UpdateText(row.StepData);
    }

    public void UpdateText(VZ_GameDataTutorial.TutorialStep step)
    {
        if (VZ_GameUtility.NeedUsingDefaultFont())
            return;
        (normalText.FontSize, normalText.LineSpacing, normalText.Color) = (FontSize, 1, textColor);
        normalText.Value = TranslateManager.Instance.Translate(step.GetText());
    }

    /// <summary>Slides it to that height above the middle of the screen, or away for good.</summary>
    public void ShowBox(bool bShow, int offset)
    {
        Character.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
        Host.Current.Tweens.Stop(DialogObj);
        var slide = DialogObj.LocalMoveYTo(bShow ? offset : OutOfSight, InTime).Ease(moveCurve);
        isShow |= bShow;
        if (bShow)
            return;
        // Its way leads over the board, where the player now wants to see the tiles pop, and to tap on.
        var group = DialogObj.Get<CanvasGroup>()!;
        group.TakesPointer = false;
        group.FadeTo(0, InTime / 3);
        slide.OnComplete(() =>
        {
            isShow = false;
            Remove();
        });
    }

    /// <summary>Until it has slid out.</summary>
    public bool IsTutorialShow() => isShow;

    /// <summary>The fox hops.</summary>
    public void CharAnimation() => anim.SetTrigger("bChar");

    protected override void Hide() => ShowBox(false, 0);

    protected override void HandleFrame() => NextMark.Active = VZ_UIManager.Instance.Find<VZ_TutorialInvisibleButton>() != null;
}
