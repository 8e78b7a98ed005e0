using TamselFramework;

/// <summary>Takes the pointer from the player, or gives it back. The home scene counts a block as an open popup.</summary>
/// <param name="bImage">With the picture that shows that something goes on.</param>
public sealed record BlockUserInput(bool bBlockInput, bool bImage = true) : MarloGameEvent;
