/// <summary>Marks what is only called by name.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class ReflectionFunctionAttribute : Attribute;
