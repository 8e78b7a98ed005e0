/// <summary>The name by which some table readers know the converters.</summary>
public abstract class VZ_StringConverter : StringConverter;
