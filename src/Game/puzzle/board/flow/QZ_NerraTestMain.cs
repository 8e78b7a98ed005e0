/// <summary>Marks an empty scene in which single pieces of the puzzle are tried out.</summary>
public sealed class QZ_NerraTestMain : Component;
