/*
 * Shows the lives held and the time until the next one. Enabling the view starts CountDown, which
 * calls UpdateTime at once and then every second until the lives are full or unlimited. UpdateTime
 * reads the managers afresh on each call and keeps no count of its own, so Setup can call it at
 * any time in between. After closing, an event tells listeners that the view has gone.
 */
using System.Collections;
using TamselFramework;

/// <summary>The lives held, and the time to the next one.</summary>
public sealed class VZ_UIRestoreLifeView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_RestoreLifeView";

    public required Text Full { get; init; }
    public required Text nextTimeLabel { get; init; }
    public required SceneObject nextTime { get; init; }

    public static SceneObject Template()
    {
        VZ_UIRestoreLifeView? view = null;
        SceneObject lives = Kit.Label("", 88, 160), caption = Kit.Words(LanguageEnum.UI_Common_Nextlife, 44, 600), time = Kit.Label("", 72, 400);
        var heart = Kit.Picture("life-large", 1.1f).At(0, 90);
        // Two beats, at 0.12 and 0.42, then rest. It begins and ends at scale 1, so the loop does
        // not jump.
        heart.Components.Add(new ClipPlayer { Clips = { new Clip("beat", 1.2f, loop: true).Scale("", (0, 1), (0.12f, 1.08f), (0.3f, 1), (0.42f, 1.06f), (0.6f, 1), (1.2f, 1)) } });
        heart.Children.Add(lives.At(0, 4));
        var next = new SceneObject("NextLife") { Children = { caption.At(0, 40), time.At(0, -40) } }.At(0, -130);
        view = new VZ_UIRestoreLifeView { Full = lives.Text, nextTime = next, nextTimeLabel = time.Text };
        return PopupFrame.Around(view, PopupFrame.Panel(800, 620, PopupFrame.Title(LanguageEnum.UI_Title_Morelives), () => view.Close(), heart, next));
    }

    public void Setup() => UpdateTime();

    public override void PostClose()
    {
        base.PostClose();
        MarloEventManager.Instance.Raise(new RestoreLifePostCloseEvent());
    }

    protected override void HandleEnabled() => StartRoutine(CountDown());

    private IEnumerator CountDown()
    {
        // Once UpdateTime returns false the routine ends, and only enabling the view again starts
        // a new one.
        while (UpdateTime())
            yield return Wait.Seconds(1);
    }

    /// <summary>False when no more lives come back.</summary>
    private bool UpdateTime()
    {
        var status = VZ_UserStatusManager.Instance;
        var lives = VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId);
        var limit = VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.StaminaLimit).Value;
        // Unlimited lives count as full even when none are held. With a limit of 5, 4 lives show
        // "4" and the time, while 5 or more show the text for full and hide the time.
        var isFull = status.HaveUnlimitedStamina() || lives >= limit;
        Full.Value = isFull ? TranslateManager.Instance.Translate($"{LanguageEnum.UI_Common_LiveFull}") : $"{lives}";
        nextTime.Active = !isFull;
        if (!isFull)
            nextTimeLabel.Value = status.GetNextStaminaTime(limit, 30);
        return !isFull;
    }
}
