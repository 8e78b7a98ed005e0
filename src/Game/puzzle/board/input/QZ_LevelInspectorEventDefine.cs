using TamselFramework;

/// <summary>What passes between the heads-up display and the board's input.</summary>
public static class QZ_LevelInspectorEventDefine
{
    /// <summary>The button of a power; None when the player has none left.</summary>
    public sealed record ClickPowerEvent(EPowerType PowerType) : MarloGameEvent;

    /// <summary>A power was used or laid down.</summary>
    public sealed record UsePowerDoneEvent(EPowerType PowerType) : MarloGameEvent;

    public sealed record UseExchangeGloveDoneEvent : MarloGameEvent;

    /// <summary>A touch beside the board.</summary>
    public sealed record ClickInvalidAreaEvent : MarloGameEvent;
}
