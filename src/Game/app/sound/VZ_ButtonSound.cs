/// <summary>Gives the button on its object the sound of a click.</summary>
public sealed class VZ_ButtonSound : Component
{
    public bool CloseButton { get; init; }

    protected override void HandleStarted() => Get<Button>()?.AddClick(CloseButton ? PlayClose : PlayClick);

    /// <summary>For controls that are no buttons.</summary>
    public static void PlayClick() => VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.defaultButtonSoundName);

    private static void PlayClose() => VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.defaultButtonCloseSoundName);
}
