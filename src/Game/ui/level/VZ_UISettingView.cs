using TamselFramework;

/// <summary>The settings during a level: play on, or leave it as lost.</summary>
public sealed class VZ_UISettingView : VZ_UIMoveAnimationView
{
    public static SceneObject Template()
    {
        VZ_UISettingView view = new();
        return PopupFrame.Around(view, PopupFrame.Panel(860, 640, PopupFrame.Title(LanguageEnum.UI_Title_Setting), () => view.Close(),
            Kit.Words(LanguageEnum.UI_Common_Message2, 44, 700, 170).At(0, 110),
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Continue, () => view.Close(), 560).At(0, -60),
            Kit.WideButton(Kit.ButtonColor.Blue, LanguageEnum.UI_Button_Quit, () => view.OnBtnQuitClicked(), 560).At(0, -208)));
    }

    public void OnBtnQuitClicked()
    {
        if (QZ_GameMain.Instance is not { } main)
            return;
        if (VZ_GameLevelManager.Instance.SpecialLevel == 0)
            LevelBooks.CountFailure();
        main.DoWhileLevelFailed(false);
        MarloEventManager.Instance.Raise(new OrmunOverlayShowEvent());
        Close();
        main.StartRoutine(main.crReturnToLoading());
    }
}
