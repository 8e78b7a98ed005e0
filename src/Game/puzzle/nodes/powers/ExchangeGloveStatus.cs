/// <summary>
/// Any value but Idle keeps a new power from being taken up.
/// </summary>
public enum ExchangeGloveStatus { Idle = -1, OnChange = 0, InUse = 1 }
