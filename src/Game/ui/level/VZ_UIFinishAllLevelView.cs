/// <summary>All levels have been won.</summary>
public sealed class VZ_UIFinishAllLevelView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_FinishAllLevelView";

    public static SceneObject Template()
    {
        VZ_UIFinishAllLevelView view = new();
        var fox = Kit.Decor("host-fox-happy", 1.18f).At(0, 372);
        // The view exists already, so the lambdas here need no late assignment. The corner button
        // and the OK button both end in Close.
        var panel = PopupFrame.Panel(900, 560, PopupFrame.Title(LanguageEnum.UI_Common_CONGRATULATION), () => view.Close(),
            Kit.Words(LanguageEnum.UI_Content_FinishAll, 48, 720, 200).At(0, 60),
            Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_OK, () => view.Close()).At(0, -140));
        // Drawn in this order: confetti at the back, then the fox, then the panel. The panel's
        // upper edge lies at 160, so it covers the lower part of the fox, who seems to look over
        // it.
        return PopupFrame.Around(view, new SceneObject("Body") { Children = { Celebration.Confetti(), fox, panel.At(0, -120) } });
    }

    /// <summary>
    /// Leaves for the loading scene only from within a level. The last visited level is stored
    /// before that load begins.
    /// </summary>
    public override void PostClose()
    {
        if (VZ_SceneBase.CurrentScene is { SceneType: ESceneType.GameOrmunMain })
        {
            var status = VZ_UserStatusManager.Instance;
            status.SetLastVisitedLevel(status.GetClearedLevel());
            VZ_UILoadLevelManager.LoadLoading();
        }
        base.PostClose();
    }
}
