namespace StandIns;

/// <summary>An answer on a stand-in's sheet. Pressing it closes the sheet.</summary>
public sealed record SheetButton(TextId Caption, Action Chosen, Kit.ButtonColor Color = Kit.ButtonColor.Green);
