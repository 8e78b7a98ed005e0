namespace Engine;

/// <summary>
/// Base of what the player operates. Either flag off, <see cref="Component.Enabled"/> or <see cref="Interactable"/>,
/// keeps the player out, and it still covers what lies behind.
/// </summary>
public abstract class Control : Component
{
    public bool Interactable { get; set; } = true;

    /// <summary>Answers the player right now; canvas groups around have a say too.</summary>
    public bool CanUse
    {
        get
        {
            if (!Interactable || !IsActiveAndEnabled)
                return false;
            for (var at = Object; at != null; at = at.Parent)
                if (at.Get<CanvasGroup>() is { Enabled: true, Interactable: false })
                    return false;
            return true;
        }
    }
}
