/*
 * Offers a booster for a video and reports the outcome to whoever opened it. Setup stores the
 * callback, and WatchAd plays the video and ends in one of the two event methods, which close the
 * popup. PostClose then passes on useFreeBooster, so the caller hears the answer only after the
 * popup has gone.
 */
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>Before some levels: a booster for a video. The start view, which opened it, hands the booster out.</summary>
public sealed partial class VZ_UIFreeBoosterRemindView : StorePopup
{
    public const string Panel = "XQ_FreeBoosterRemindView";

    private const EPlacement Placement = EPlacement.PropsGameBegin;

    private bool useFreeBooster;
    private Callback<bool>? onCloseAction;

    public required Image boosterImage { get; init; }
    public required Image FreeImagLan { get; init; }

    public static bool CanWatchVideo() => QZ_MonetizationUtility.IsReadyForPlacement(Placement);

    /// <param name="onClose">Told whether the booster was earned, when the popup has left.</param>
    public void Setup(Sprite? boosterSprite, Callback<bool>? onClose)
    {
        (boosterImage.Sprite, onCloseAction) = (boosterSprite, onClose);
        TranslateManager.Instance.TranslateSprite(FreeImagLan, nameof(LanguageSprite.free), setNativeSize: true);
    }

    public void WatchAd()
    {
        // With no video ready the popup stays open after the message, so the player can try again.
        if (!CanWatchVideo())
        {
            Message.Show(LanguageEnum.UI_Message_InternetError);
            return;
        }
        WatchVideo(Placement, isRewarded =>
        {
            if (isRewarded)
                OnFreePreItemEvent();
            else
                OnFreePreItemSkipEvent();
        });
    }

    public void OnFreePreItemEvent()
    {
        // Must be set before Close, since PostClose reads it. It starts as false, so closing
        // without a video reports false.
        useFreeBooster = true;
        Close();
    }

    public void OnFreePreItemSkipEvent() => Close();

    public override void PostClose()
    {
        base.PostClose();
        onCloseAction?.Invoke(useFreeBooster);
    }
}
