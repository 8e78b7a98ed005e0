/// <summary>Which rows of a wheel a draw may take: all, or those without cash.</summary>
public enum SpinFilter { Start = -1, Normal, NoDollar, end }
