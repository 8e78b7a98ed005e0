/*
 * Builds the popup for pausing a level and carries out quitting. Continue and the frame's own
 * close button do nothing but close it, while Quit records the loss, closes the popup and starts
 * the way back to the loading scene.
 */
using TamselFramework;

/// <summary>The settings during a level: play on, or leave it as lost.</summary>
public sealed class VZ_UISettingView : VZ_UIMoveAnimationView
{
    public const string LevelPanel = "XQ_SettingView1";

    public static SceneObject Template()
    {
        VZ_UISettingView view = new();
        return PopupFrame.Around(view, PopupFrame.Panel(860, 690, PopupFrame.Title(LanguageEnum.UI_Title_Setting), () => view.Close(),
            Kit.Words(LanguageEnum.UI_Common_Message2, 42, 660, 170).At(0, 130),
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Continue, () => view.Close(), 560).At(0, -50),
            Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_Quit, () => view.OnBtnQuitClicked(), 560).At(0, -214)));
    }

    public void OnBtnQuitClicked()
    {
        // Without a running main game, Quit does nothing and the popup stays open.
        if (QZ_GameMain.Instance is not { } main)
            return;
        // Only ordinary levels count towards the failures.
        if (VZ_GameLevelManager.Instance.SpecialLevel == 0)
            LevelFailures.CountFailure();
        main.DoWhileLevelFailed(false);
        MarloEventManager.Instance.Raise(new OrmunOverlayShowEvent());
        Close();
        // Runs on the main game, because this view is already closing and should not have to carry
        // the routine.
        main.StartRoutine(main.crReturnToLoading());
    }
}
