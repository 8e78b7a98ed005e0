using System.Collections;
using TamselFramework;

/// <summary>Counts down to a gift, and lets the player take it when the time is up.</summary>
public sealed partial class VZ_UICountDownView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_CountDownView";

    private const int Coins = 20, Hammers = 1, Boosts = 2, Powers = 1;

    /// <summary>Which of the boosts and which of the powers the gift holds.</summary>
    private int gift1, gift2;

    public Text CountDownLabel { get; private set; } = null!;
    public SceneObject ButtonOK { get; private set; } = null!;
    public SceneObject ButtonClaim { get; private set; } = null!;

    /// <summary>The look while it counts, and the look when the time is up.</summary>
    public SceneObject Type1 { get; private set; } = null!;
    public SceneObject Type2 { get; private set; } = null!;

    /// <summary>An icon for each boost and each power that a gift can hold.</summary>
    public required List<SceneObject> preItems { get; init; }
    public required List<SceneObject> battleItems { get; init; }
    public required string sfxClaimSound { get; init; }

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>The gift's code has the boost in its tens and the power in its units, each counted from 1.</summary>
    public override void Show()
    {
        base.Show();
        var (boost, power) = Math.DivRem(Status.GetCountDownGift(), 10);
        gift1 = ShowOnly(preItems, boost - 1);
        gift2 = ShowOnly(battleItems, power - 1);
    }

    /// <summary>Without a count-down it keeps the look that it has. Whole days are not shown.</summary>
    public void UpdateUI()
    {
        var end = Status.GetCountDownTick();
        if (end <= 0)
            return;
        var left = TimeSpan.FromTicks(Math.Max(0, end - UnbiasedTime.Instance.Now.Ticks));
        CountDownLabel.Value = $"{left.Hours:00}:{left.Minutes:00}:{left.Seconds:00}";
        ButtonOK.Active = Type1.Active = left > TimeSpan.Zero;
        ButtonClaim.Active = Type2.Active = left == TimeSpan.Zero;
    }

    public void ClaimGift()
    {
        var items = VZ_UserItemManager.Instance;
        items.AddItem(VZ_UserItem.diamondId, Coins);
        items.AddItem(VZ_UserItem.hammerId, Hammers);
        items.AddItem(VZ_UserItem.preItem1 + gift1, Boosts);
        items.AddItem(VZ_UserItem.battleItem2 + gift2, Powers);
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        base.Close();
        VZ_GameSoundManager.Instance?.PlaySFX(sfxClaimSound);
        Status.SetCountDownTick(-1);
        Status.SetCountDownGift(0);
    }

    public override void Close()
    {
        base.Close();
        VZ_ButtonSound.PlayClick();
    }

    protected override void HandleEnabled() => StartRoutine(UpdateEverySecond());

    /// <returns>The index, brought into the list.</returns>
    private static int ShowOnly(List<SceneObject> icons, int index)
    {
        index = Math.Clamp(index, 0, icons.Count - 1);
        for (var i = 0; i < icons.Count; i++)
            icons[i].Active = i == index;
        return index;
    }

    private IEnumerator UpdateEverySecond()
    {
        for (var second = Wait.Seconds(1); ;)
        {
            UpdateUI();
            yield return second;
        }
    }
}
