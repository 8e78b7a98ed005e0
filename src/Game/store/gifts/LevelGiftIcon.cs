/*
 * Shows the next gift on the map and answers a tap on it. InitView asks LevelGiftManager for the
 * gift and sets plate, text and clip; it runs at the start, on a tap and after a claim. A tap then
 * leads to the claim popup by way of the opening clip, to a preview, or to the panel for finished
 * levels. While isOpening is set, taps and refreshes are ignored and input is blocked, so it has
 * to change through SetOpening, which keeps flag and block together.
 */
using TamselFramework;

/// <summary>The gift on the map: it names the level that opens it, and hops once that is cleared.</summary>
public sealed partial class LevelGiftIcon : Component
{
    private const string Waiting = "idle1", Ready = "idle2", Opened = "idle3", Opening = "open";

    private LevelGiftData? giftData;
    private bool canClaim, isOpening;

    public required SceneObject claimNode { get; init; }
    public required SceneObject displayNode { get; init; }
    public required TextLocalization levelTxt { get; init; }
    public required Skeleton iconAnimation { get; init; }

    public void InitView()
    {
        // A new clip would drop the end of the opening, which gives the input back.
        if (isOpening)
            return;
        (giftData, canClaim) = LevelGiftManager.Instance.GetNearestUnclaimedBonus();
        claimNode.Active = canClaim;
        // With no gift left, both plates are off.
        displayNode.Active = giftData != null && !canClaim;
        if (giftData == null)
        {
            Object.Active = false;
            return;
        }
        levelTxt.SetParam("0", $"{giftData.Level}", refresh: true);
        iconAnimation.Play(canClaim ? Ready : Waiting, loop: true);
    }

    public void OnIconClicked()
    {
        if (isOpening)
            return;
        // Refreshed first, so that the tap acts on the current progress and not on what was last
        // drawn.
        InitView();
        if (giftData is not { } gift)
            VZ_UIManager.Instance.ShowPanel(VZ_UIFinishAllLevelView.Panel);
        else if (canClaim)
            Open(gift);
        else if (VZ_UIManager.Instance.LoadPanel<LevelGiftDisplayView>(LevelGiftDisplayView.Panel) is { } preview)
        {
            preview.InitView(gift.Level, gift.RewardIDList, gift.RewardCountList);
            preview.Show();
        }
    }

    protected override void HandleStarted() => InitView();

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<OnLevelGiftClaimEvent>(OnClaimed);

    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<OnLevelGiftClaimEvent>(OnClaimed);
        if (!isOpening)
            return;
        // The opening was cut short, so the input it blocked is given back here.
        SetOpening(false);
        // Replaces the opening clip, whose end would otherwise still open the popup.
        iconAnimation.Play(Ready, loop: true);
    }

    private void OnClaimed(OnLevelGiftClaimEvent e) => InitView();

    private void Open(LevelGiftData gift)
    {
        SetOpening(true);
        VZ_GameSoundManager.Instance?.PlaySFX("AdShopGiftOpen");
        iconAnimation.Play(Opening, whenDone: () =>
        {
            // Released before the panel is loaded, so the input returns even if there is none.
            SetOpening(false);
            if (VZ_UIManager.Instance.LoadPanel<LevelGiftClaimView>(LevelGiftClaimView.Panel) is { } claim)
            {
                // No close action is needed: the claim event refreshes the icon.
                claim.InitView(gift.Level, gift.RewardIDList, gift.RewardCountList, gift.CanDouble, null);
                claim.Show();
            }
            // Brings the box back after the opening shrank it to nothing; a claim later replaces
            // these clips through InitView.
            iconAnimation.Play(Opened);
            iconAnimation.Queue(Ready, loop: true);
        });
    }

    private void SetOpening(bool value)
    {
        isOpening = value;
        MarloEventManager.Instance.Raise(new BlockUserInput(value, bImage: false));
    }
}
