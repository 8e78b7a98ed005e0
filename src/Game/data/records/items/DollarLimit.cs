/// <summary>What a cash cap covers.</summary>
public enum DollarLimit { SpinAndLevel, LevelPass, Total }
