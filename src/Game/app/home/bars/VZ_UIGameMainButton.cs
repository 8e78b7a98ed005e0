using TamselFramework;

/// <summary>What changes on the tabs: the dot of the store and the icon of the cash page.</summary>
public sealed partial class VZ_UIGameMainButton : Component
{
    /// <summary>On the lowered and on the raised tab.</summary>
    public required Image RedeemPic { get; init; }
    public required Image RedeemPic1 { get; init; }
    public required SceneObject GameStoreRedPoint { get; init; }

    public void InitView()
    {
        TranslateManager.Instance.TranslateSprite(RedeemPic, $"{LanguageSprite.redeemIcon}", setNativeSize: false);
        TranslateManager.Instance.TranslateSprite(RedeemPic1, $"{LanguageSprite.redeemIcon}", setNativeSize: false);
    }

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<WatchAdShopEvent>(OnWatchAdShop);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<WatchAdShopEvent>(OnWatchAdShop);

    private void OnWatchAdShop(WatchAdShopEvent e) => GameStoreRedPoint.Active = e.bActive;
}
