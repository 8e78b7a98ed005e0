/// <summary>Hears from the clips of a gift box. Its view waits until they have ended.</summary>
public sealed class VZ_UIGiftAnimation : Component
{
    public string clipName { get; init; } = "";
    public bool IsPlaying { get; private set; }

    public void StartPlaying() => IsPlaying = true;

    public void EndPlaying() => IsPlaying = false;

    public bool IsAnimationPlaying() => IsPlaying;

    public void PlaySound() => VZ_GameSoundManager.Instance?.PlaySFX(clipName);
}
