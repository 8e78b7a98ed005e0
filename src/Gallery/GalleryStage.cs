using System.Collections;
using Quarvel.Air.IronSourceSDK;
using TamselFramework;

namespace Gallery;

/// <summary>
/// The meadow, with all that a view counts on: tables, records, services, the panel layer and the shared popups. Scenes open their
/// views on it, without the map and what would come up there.
/// </summary>
public sealed class GalleryStage : VZ_SceneWithCommonPopups
{
    private readonly Action<GalleryStage> ready;

    private GalleryStage(Action<GalleryStage> ready) => this.ready = ready;

    /// <summary>How many popups count themselves as open.</summary>
    public int PopupCount { get; private set; }

    /// <param name="ready">Runs when the tables are there. Children of the stage's object fill the screen's middle.</param>
    public static IEnumerable<SceneObject> Build(Action<GalleryStage> ready)
    {
        var highlight = new SceneObject("HighlightLayer") { Stretch = 0, Components = { new Canvas { Layer = SortingLayer.PopUpMenu, Order = 1 } } };
        yield return new SceneObject("Stage")
        {
            IsScreen = true,
            Components = { new GalleryStage(ready) { SceneType = ESceneType.GameMainMenu, highlightLayer = highlight }, new Canvas() },
            Children = { Fairground.Scenery(), highlight },
        };
    }

    /// <summary>A stage with a button for each view.</summary>
    public static IEnumerable<SceneObject> WithButtons(params IEnumerable<(string Caption, Action Open)> buttons) =>
        Build(_ => Host.Current.Scenes.Add(ButtonColumn.Build(buttons)));

    protected override void HandleStarted()
    {
        MarloEventManager.Instance.AddListener<UpdatePopupLayerCount>(OnPopupCount);
        MarloEventManager.Instance.AddListener<ShowMessageEvent>(OnShowMessage);
        MarloEventManager.Instance.AddListener<ShowRewardEvent>(OnShowReward);
        MarloEventManager.Instance.AddListener<BattleItemViewShowEvent>(VZ_UIBattleItemView.Open);
        StartRoutine(StartUp());
    }

    protected override void HandleDestroyed()
    {
        MarloEventManager.Instance.RemoveListener<UpdatePopupLayerCount>(OnPopupCount);
        MarloEventManager.Instance.RemoveListener<ShowMessageEvent>(OnShowMessage);
        MarloEventManager.Instance.RemoveListener<ShowRewardEvent>(OnShowReward);
        MarloEventManager.Instance.RemoveListener<BattleItemViewShowEvent>(VZ_UIBattleItemView.Open);
    }

    private IEnumerator StartUp()
    {
        StartupObjects.Create();
        var assets = VZ_GameAssetManager.Instance;
        if (assets.GetBundleLoadingState() == BundleLoadingState.None)
            assets.StartDownloading();
        while (!assets.IsDownloadEnd())
            yield return null;
        VZ_GameInitLoading.InitGameManager();
        ServiceObjects.Create();
        VZ_NetworkHost.Instance.Init();
        while (!QZ_IronSourceInit.IsGDPROK)
            yield return null;
        // The first video is loaded a frame after the start of the ads.
        yield return null;
        _ = VZ_GameUpdateMain.Instance;
        ready(this);
    }

    private void OnPopupCount(UpdatePopupLayerCount e) => PopupCount += e.changeValue;

    private void OnShowMessage(ShowMessageEvent e) => VZ_UICommonPopup.Load()?.ShowText(e.message);

    private void OnShowReward(ShowRewardEvent e) => VZ_UICommonPopup.Load()?.ShowReward(e.ItemIds, e.ItemCounts);
}
