namespace Engine.Desktop;

/// <summary>The primary mouse button went down or came up, at this place in the window.</summary>
internal readonly record struct ButtonChange(bool IsDown, Vector2 Place);
