/// <summary>One cell of a board.</summary>
public class QZ_NerraBlockInstance;
