/*
 * Shows one of two effect objects by the player's region. The choice is made at the start and
 * again at each language change, which reaches it through a listener added on enabling and removed
 * on destruction.
 */
using TamselFramework;

/// <summary>Shows the cash effect of the player's region.</summary>
public sealed class FXLocalization : Component
{
    public required SceneObject DollarFX_EN { get; init; }
    public required SceneObject DollarFX_ID { get; init; }

    public void RefreshFX()
    {
        // The region decides, not the language in the event; one flag sets both objects, so they
        // are never active together.
        var inIndonesia = VZ_UserDollarManager.Instance.IsInIDA;
        DollarFX_ID.Active = inIndonesia;
        DollarFX_EN.Active = !inIndonesia;
    }

    public void OnLanguageCodeChangeEvent(LanguageChangeEvent e) => RefreshFX();

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<LanguageChangeEvent>(OnLanguageCodeChangeEvent);

    protected override void HandleStarted() => RefreshFX();

    protected override void HandleDestroyed() => MarloEventManager.Instance.RemoveListener<LanguageChangeEvent>(OnLanguageCodeChangeEvent);
}
