/// <summary>Stands where a type argument is asked for and nothing is meant.</summary>
public sealed class Null;
