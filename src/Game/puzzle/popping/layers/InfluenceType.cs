/// <summary>A touch that pops nothing.</summary>
public enum InfluenceType { None = 0, Click = 1, Blast = 2, Hint = 3, Wind = 4 }
