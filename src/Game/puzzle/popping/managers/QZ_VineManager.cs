/// <summary>The vines of a board.</summary>
public sealed class QZ_VineManager : NodeGroupManager;
