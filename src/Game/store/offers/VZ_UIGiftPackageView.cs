/*
 * Plays the opening of a map package and hands out its coins and diamonds when the player taps.
 * Setup must come before Show, as it stores the reward and fills the slots. Show locks the
 * backdrop's button until the opening has ended; the tap then calls Close, which raises a flight
 * event per currency entry and finishes after a delay. haveLife stays true over that whole time,
 * so other code can wait for the end.
 */
using System.Collections;
using TamselFramework;

/// <summary>A package of the map opens, and a tap sends its coins to the top bar, which adds them. Other goods are its caller's to grant.</summary>
public sealed partial class VZ_UIGiftPackageView : StorePopup
{
    public const string Panel = "XQ_GiftPackageView";

    private const string CloseTrigger = "bClose";
    private const float Flight = 1, Jump = -500, BoxLeavesAfter = 0.1f, FadingTime = 0.5f;

    /// <summary>
    /// Set by the first Close, so that a second tap during the delay can't send the coins again.
    /// </summary>
    private bool isLeaving;

    public VZ_GameDataMapReward? reward { get; private set; }
    public required List<Image> giftImages { get; init; }
    public required List<Text> giftTexts { get; init; }

    /// <summary>Darkens the screen; it carries the button that takes the package.</summary>
    public required Image fading { get; init; }

    /// <summary>Its object carries the animator of the box and the slots.</summary>
    public required VZ_UIGiftAnimation giftAnimation { get; init; }

    /// <summary>True until the package has been collected.</summary>
    public bool haveLife { get; private set; }

    private IReadOnlyList<int> Content => reward?.mapReward.Content ?? [];

    /// <summary>
    /// Two goods take the middle slots 1 and 2 of the four; any other number starts at slot 0.
    /// Close must use the same offset to find the icons.
    /// </summary>
    private int FirstSlot => Content.Count == 2 ? 1 : 0;

    public bool HaveLife() => haveLife;

    public void Setup(VZ_GameDataMapReward mapReward)
    {
        (reward, haveLife) = (mapReward, true);
        for (var slot = 0; slot < giftImages.Count; slot++)
        {
            // With two goods, slot 0 gives entry -1 and slot 3 gives entry 2, both out of range
            // and hidden, while slots 1 and 2 give entries 0 and 1.
            var entry = slot - FirstSlot;
            var isFilled = giftImages[slot].Object.Parent!.Active = entry >= 0 && entry < Content.Count;
            if (!isFilled)
                continue;
            giftImages[slot].Sprite = Kit.Art(RewardKinds.SpriteName(Content[entry]));
            giftTexts[slot].Value = $"{reward.mapReward.Count[entry]}";
        }
    }

    public override void Show()
    {
        base.Show();
        fading.FadeTo(MaskMax, FadingTime);
        // Locked until the opening ends, or a tap would send icons off before they are visible.
        fading.Get<Button>()!.Enabled = false;
        giftAnimation.StartPlaying();
        StartRoutine(CheckAnimationFinished());
    }

    public IEnumerator CheckAnimationFinished()
    {
        while (giftAnimation.IsAnimationPlaying())
            yield return null;
        fading.Get<Button>()!.Enabled = true;
    }

    public override void Close()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.earnDiamondSoundName);
        var anyFlies = false;
        for (var entry = 0; entry < Content.Count; entry++)
        {
            if (Content[entry] is not (VZ_UserItem.goldId or VZ_UserItem.diamondId))
                continue;
            var icon = giftImages[FirstSlot + entry].Object;
            // The count becomes a child of the icon, so it travels along when the icon flies.
            giftTexts[FirstSlot + entry].Object.SetParent(icon);
            MarloEventManager.Instance.Raise(new PlayMapGiftGainingEvent(icon, Content[entry], Flight, reward!.mapReward.Count[entry], Jump));
            anyFlies = true;
        }

        EngineTimer.Start(this, BoxLeavesAfter, () => giftAnimation.Get<Animator>()!.SetTrigger(CloseTrigger));
        fading.FadeTo(0, FadingTime).OnComplete(() => fading.Object.Active = false);
        // Waits 1 second when something flies, otherwise the 0.5 seconds of the fade. haveLife is
        // cleared before the event is raised, so a listener already sees the package as collected.
        EngineTimer.Start(this, anyFlies ? Flight : FadingTime, () =>
        {
            haveLife = false;
            MarloEventManager.Instance.Raise(new MapRewardCollectEvent());
            base.Close();
        });
    }
}
