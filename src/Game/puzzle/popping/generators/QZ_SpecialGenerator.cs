/// <summary>A place for generators with rules of their own. No drop set asks for one.</summary>
public sealed class QZ_SpecialGenerator;
