/*
 * Declares the messages that MarloEventManager carries between a level and its display. The
 * display subscribes its handlers in HandleCreated and takes them off in HandleDestroyed, so an
 * event raised outside that span does not reach it. Values travel as positional record members,
 * and events without any are plain signals.
 */
using Quarvel.LevelData;
using TamselFramework;

namespace Quarvel.UI;

/// <summary>The events that drive the heads-up display, and those with which it answers.</summary>
public sealed partial class QZ_NerraHUD
{
    public sealed record OnLevelCreatedEvent : MarloGameEvent;
    public sealed record OnCharAnimEvent(string AnimName, bool Loop) : MarloGameEvent;
    public sealed record OnLastStepMoveGiftShow(Vector3 PuzzleNodePosition) : MarloGameEvent;
    public sealed record OnStepChangedEvent(int LeftStep, int MoveStep) : MarloGameEvent;
    /// <summary>
    /// Index is the place in the level's list of targets; with Changed false the display leaves the
    /// number as it is.
    /// </summary>
    public sealed record OnTargetNumberChangedEvent(int Index, int Count, bool Changed) : MarloGameEvent;

    /// <summary>A level raises the same one again and again, since every piece that leaves the board scores.</summary>
    public sealed record OnScoreChangedEvent(int Score) : MarloGameEvent
    {
        /// <summary>
        /// Settable, so the one instance can take each new total; a handler must read it at once
        /// and not keep the event.
        /// </summary>
        public int Score { get; set; } = Score;
    }

    public sealed record OnLastBonusCoinUpdateEvent(int Count) : MarloGameEvent;
    public sealed record OnInitLevelInspectorEvent(string LevelStr, int Level, int LeftStep, List<LevelTarget> Targets) : MarloGameEvent;
    public sealed record OnUseHammerEvent(int Count) : MarloGameEvent;
    public sealed record OnUseSuperHammerEvent(int Count) : MarloGameEvent;
    public sealed record OnUseUseExchangeGloveEvent(int Count) : MarloGameEvent;
    public sealed record OnHideInspectorBarEvent : MarloGameEvent;
    public sealed record OnShowInspectorBarEvent : MarloGameEvent;
    public sealed record OnHideSettingBarEvent : MarloGameEvent;
    public sealed record OnShowPowerMaskEvent : MarloGameEvent;
    public sealed record OnHidePowerMaskEvent : MarloGameEvent;
    public sealed record OnLeavePuzzleEvent : MarloGameEvent;
    public sealed record OnGameEndEvent : MarloGameEvent;
    public sealed record OnEscapeButtonClickedEvent : MarloGameEvent;
    public sealed record OnOpenMoreMovesPanelEvent : MarloGameEvent;
    public sealed record OnOpenLevelTargetPanelEvent : MarloGameEvent;
}
