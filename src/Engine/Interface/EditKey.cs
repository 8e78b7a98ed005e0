namespace Engine;

/// <summary>Keys that a text field knows besides letters.</summary>
public enum EditKey { Backspace, Delete, Left, Right, Home, End, Enter }
