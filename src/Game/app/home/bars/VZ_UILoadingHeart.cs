using System.Collections;
using TamselFramework;
using ValueID = VZ_GameValueManager.ValueID;

/// <summary>The lives of the top bar, with the time to the next one or the time that unlimited lives still last.</summary>
public sealed class VZ_UILoadingHeart : Component
{
    private int maxStamina, staminaRecover;
    private int? shownLives;

    public required Text staminaText { get; init; }
    public required Text staminaInfo { get; init; }

    /// <summary>It plays its clip, if it has one, when a life comes.</summary>
    public required Image Heart { get; init; }
    public required Image InfiniteHeart { get; init; }

    /// <summary>Begun hours count as whole ones, and so does the very first moment of one: exactly an hour is "2h".</summary>
    public static string UnlimitedText(TimeSpan left) =>
        left.TotalHours >= 1 ? RewardItem.HoursText((int)left.TotalHours + 1) : $"{left.Minutes:00}:{left.Seconds:00}";

    // In HandleStarted, the first frame of the map would show an empty counter.
    protected override void HandleEnabled()
    {
        maxStamina = VZ_GameValueManager.Instance.GetValue(ValueID.StaminaLimit).Value;
        staminaRecover = VZ_GameValueManager.Instance.GetValue(ValueID.StaminaRecover).Value;
        TranslateManager.Instance.InitTextComponent(staminaText);
        TranslateManager.Instance.InitTextComponent(staminaInfo);
        MarloEventManager.Instance.AddListener<ResourceUpdateEvent>(OnResourceUpdate);
        StartRoutine(RefreshEverySecond());
    }

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);

    private void OnResourceUpdate(ResourceUpdateEvent e) => Refresh();

    private IEnumerator RefreshEverySecond()
    {
        for (var second = Wait.Seconds(1); ;)
        {
            Refresh();
            yield return second;
        }
    }

    private void Refresh()
    {
        var status = VZ_UserStatusManager.Instance;
        var (lives, isUnlimited) = (VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId), status.HaveUnlimitedStamina());
        (Heart.Object.Active, InfiniteHeart.Object.Active) = (!isUnlimited, isUnlimited);
        if (lives > shownLives)
            Heart.Get<ClipPlayer>()?.Play();
        shownLives = lives;

        staminaText.Value = isUnlimited ? "" : $"{lives}";
        if (isUnlimited)
            staminaInfo.Value = UnlimitedText(TimeSpan.FromTicks(status.GetUnlimitedStaminaTicks() - UnbiasedTime.Instance.Now.Ticks));
        else if (lives < maxStamina)
            staminaInfo.Value = status.GetNextStaminaTime(maxStamina, staminaRecover);
        else
            TranslateManager.Instance.InitTextComponent(staminaInfo, nameof(LanguageEnum.UI_Common_LiveFull));
    }
}
