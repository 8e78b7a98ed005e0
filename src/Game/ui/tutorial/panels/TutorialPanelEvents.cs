using TamselFramework;

// Each removes all panels of its kind, so that no action needs to remember what it has shown.

public sealed record TutorialDialogHide : MarloGameEvent;
public sealed record TutorialFingerHide : MarloGameEvent;
public sealed record TutorialInvisibleButtonHide : MarloGameEvent;
public sealed record TutorialInvisibleMaskHide : MarloGameEvent;
public sealed record TutorialVisibleMaskHide : MarloGameEvent;

// For the down arrow; no lesson raises them.

public sealed record TutorialShowEvent : MarloGameEvent;
public sealed record TutorialSkipEvent : MarloGameEvent;
public sealed record TutorialTextEndEvent : MarloGameEvent;
public sealed record TutorialTextStartEvent : MarloGameEvent;
