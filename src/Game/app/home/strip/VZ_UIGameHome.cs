/// <summary>Marks the page in the middle of the strip.</summary>
public sealed class VZ_UIGameHome : Component;
