namespace Engine;

/// <summary>A switch that is on or off.</summary>
public sealed class Toggle : Control, IPointerClick
{
    private bool isOn;

    /// <summary>Shown while it is on.</summary>
    public SceneObject? OnMark { get; init; }

    /// <summary>Shown while it is off.</summary>
    public SceneObject? OffMark { get; init; }

    /// <summary>Setting it from code tells nobody.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            isOn = value;
            Show();
        }
    }

    /// <summary>Called when the player has switched it.</summary>
    public Action<bool>? Changed { get; set; }

    protected internal override void HandleCreated() => Show();

    void IPointerClick.HandlePointerClick(PointerEvent e)
    {
        if (!CanUse)
            return;
        IsOn = !isOn;
        Changed?.Invoke(isOn);
    }

    private void Show()
    {
        if (OnMark != null)
            OnMark.Active = isOn;
        if (OffMark != null)
            OffMark.Active = !isOn;
    }
}
