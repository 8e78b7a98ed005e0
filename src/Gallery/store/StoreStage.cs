/*
 * Gives the shop scenes a common stage. The static methods build it with buttons or content and
 * load panels onto it. The component itself keeps the coin counter up to date and answers events
 * that the map would handle in the game: opening the coin shop, the unlimited view, and a gift
 * that flies to the counter. It listens while it is enabled.
 */
using TamselFramework;

namespace Gallery;

/// <summary>The stage of the shops and offers: it has a coin counter, and answers what they would ask of the map.</summary>
public sealed class StoreStage : Component
{
    /// <summary>
    /// Made without a number, which ShowCoins fills in once the stage is enabled.
    /// </summary>
    private readonly SceneObject counter = Kit.Counter("icon-coin", "", 340).On(540, 70);

    /// <summary>A button for each view; the first one is open from the start.</summary>
    public static IEnumerable<SceneObject> Showing(params (string Caption, Action Open)[] views) =>
        Build(_ => Host.Current.Scenes.Add(ButtonColumn.Opening(views)));

    /// <summary>One panel that needs no sample data.</summary>
    public static IEnumerable<SceneObject> Showing(string panel) => Showing(("open", () => VZ_UIManager.Instance.ShowPanel(panel)));

    /// <summary>
    /// The content comes first and the component after it, so the counter is added behind it, and
    /// events raised within the callback itself are not heard here.
    /// </summary>
    public static IEnumerable<SceneObject> Build(Action<SceneObject> ready) => GalleryStage.Build(stage =>
    {
        ready(stage.Object);
        stage.Object.Add(new StoreStage());
    });

    /// <summary>Loads a panel, fills it and shows it.</summary>
    public static void Show<T>(string panel, Action<T> fill) where T : VZ_UIMoveAnimationView
    {
        var view = VZ_UIManager.Instance.LoadPanel<T>(panel)!;
        // Filled before it is shown, so it never appears with empty fields. The panel must exist
        // and have a view of type T.
        fill(view);
        view.Show();
    }

    protected override void HandleEnabled()
    {
        Object.Children.Add(counter);
        // Needed once by hand, as no event may come for coins that the player already has.
        ShowCoins();
        MarloEventManager.Instance.AddListener<ResourceUpdateEvent>(OnResources);
        MarloEventManager.Instance.AddListener<ShowDiamondEvent>(OnShowShop);
        MarloEventManager.Instance.AddListener<ShowUnlimitedViewEvent>(OnUnlimited);
        MarloEventManager.Instance.AddListener<PlayMapGiftGainingEvent>(OnGift);
    }

    /// <summary>
    /// Takes back the four listeners from HandleEnabled. The two lists must match, or the event
    /// manager would go on calling a stage that has gone.
    /// </summary>
    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<ResourceUpdateEvent>(OnResources);
        MarloEventManager.Instance.RemoveListener<ShowDiamondEvent>(OnShowShop);
        MarloEventManager.Instance.RemoveListener<ShowUnlimitedViewEvent>(OnUnlimited);
        MarloEventManager.Instance.RemoveListener<PlayMapGiftGainingEvent>(OnGift);
    }

    private static void OnShowShop(ShowDiamondEvent e) => VZ_UIManager.Instance.PopPanel(VZ_UIDiamondView.Panel);

    /// <summary>
    /// There is no such view here, so it is reported as closed at once, for anyone who waits for
    /// that.
    /// </summary>
    private static void OnUnlimited(ShowUnlimitedViewEvent e) => MarloEventManager.Instance.Raise(new CloseUnlimitedViewEvent());

    private void ShowCoins() => counter.GetInChildren<Text>()!.Value = $"{VZ_UserItemManager.Instance.GetCount(VZ_UserItem.diamondId)}";

    private void OnResources(ResourceUpdateEvent e) => ShowCoins();

    private void OnGift(PlayMapGiftGainingEvent e)
    {
        // Moved to the top layer first, so that it flies over the open panels.
        e.flyingObject.SetParent(VZ_UIManager.Instance.GetTopLayer());
        e.flyingObject.MoveTo(counter.Child(0).WorldPosition, e.duration).Ease(e.easeType).OnComplete(() =>
        {
            // The item is credited when the flight ends, so the counter changes as the gift
            // arrives. The number is read again after that, and the flying object goes last.
            VZ_UserItemManager.Instance.AddItem(e.targetId, e.count);
            ShowCoins();
            e.flyingObject.Destroy();
        });
    }
}
