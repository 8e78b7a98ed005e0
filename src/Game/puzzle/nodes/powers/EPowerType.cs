/// <summary>The powers of a level, in the order of their buttons.</summary>
public enum EPowerType { None = -1, NormalHammer = 0, SuperHammer = 1, AllColor = 2, ExchangeGlove = 3 }
