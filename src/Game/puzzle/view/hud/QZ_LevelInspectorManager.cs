using TamselFramework;

/// <summary>
/// Lies behind the board and everything else: a touch that comes this far went beside the board. It also knows the places of
/// the display to which things fly.
/// </summary>
public sealed class QZ_LevelInspectorManager : RuntimeSingleton<QZ_LevelInspectorManager>, IPointerDown
{
    /// <summary>The icons of the targets, in their order. The display's target list fills it.</summary>
    public List<SceneObject> LevelTargetsPos { get; } = [];

    /// <summary>The flight of the coins for left over moves.</summary>
    public required SceneObject LastBonusCoinStartPos { get; init; }
    public required SceneObject LastBonusCoinEndPos { get; init; }

    /// <summary>While it is on, nothing of the board can be touched.</summary>
    public required SceneObject clickMask { get; init; }

    public void UpdateClickMask(bool bOn) => clickMask.Active = bOn;

    public void HandlePointerDown(PointerEvent e)
    {
        if (!clickMask.ActiveInTree)
            MarloEventManager.Instance.Raise(new QZ_LevelInspectorEventDefine.ClickInvalidAreaEvent());
    }
}
