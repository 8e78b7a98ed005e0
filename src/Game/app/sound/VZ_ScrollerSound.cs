using TamselFramework;

/// <summary>Gives a list a sound when a drag on it begins.</summary>
public sealed class VZ_ScrollerSound : Component, IDragBegin
{
    public string clipName { get; init; } = "";

    public void HandleDragBegin(PointerEvent e)
    {
        VZ_GameSoundManager.Instance?.PlaySFX(clipName);
        MarloEventManager.Instance.Raise(new ShopOperationEvent());
    }
}
