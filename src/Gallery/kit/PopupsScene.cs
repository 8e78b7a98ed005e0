/*
 * Gives each shared popup a button. Some are called directly and some are raised as events, for
 * whichever listener shows them; the shield and the curtain are coroutines on the stage, since
 * they must go away again after a wait.
 */
using System.Collections;
using TamselFramework;

namespace Gallery;

public sealed class PopupsScene() : GalleryScene("popups", "the popups that all rooms share, the shield and the curtain")
{
    private const float Stays = 2;

    private static VZ_UIManager Panels => VZ_UIManager.Instance;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static stage => Host.Current.Scenes.Add(ButtonColumn.Build(
        ("message", static () => MessageBoxView.ShowInfoView(new TextId("Notice_5").Translate())),
        ("question", AskSomething),
        ("text", static () => MarloEventManager.Instance.Raise(new ShowMessageEvent("The fair opens its gates!"))),
        ("rewards", static () => MarloEventManager.Instance.Raise(new ShowRewardEvent([1, 401, 4, 1001, 501], [50, 1, 2, 2, 3]))),
        ("language", static () => Panels.ShowPanel(VZ_UILanguageView.Panel)),
        ("shield", () => stage.StartRoutine(ShowShield(stage))),
        ("curtain", () => stage.StartRoutine(ShowCurtain())))));

    private static void AskSomething()
    {
        // The box is loaded first, then filled and only then shown, so it does not appear without
        // its text.
        var box = Panels.LoadPanel<MessageBoxView>(MessageBoxView.defaultViewPrefab)!;
        box.InitWarningView(new TextId("UI_Common_Message2").Translate(), showClose: true);
        box.Show();
    }

    private static IEnumerator ShowShield(GalleryStage stage)
    {
        // The shield is a local variable, so a routine destroys the copy it made, even when
        // another press has started a second one.
        var shield = Host.Current.Templates.Instantiate(InputShield.Path, stage.GetHighlightLayer());
        shield.Active = true;
        yield return Wait.Seconds(Stays);
        shield.Destroy();
    }

    private static IEnumerator ShowCurtain()
    {
        // Opens and closes one shared instance, unlike the shield, which is made anew for each
        // run.
        VZ_UILoadingProgress.Instance.OpenProgress();
        yield return Wait.Seconds(Stays);
        VZ_UILoadingProgress.Instance.CloseProgress();
    }
}
