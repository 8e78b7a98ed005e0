namespace Bench;

/// <summary>One line of the table: a measured value, and what is allowed. Without a bound it is only reported.</summary>
internal sealed record Row(string What, double Value, string Unit, double? Most = null, double? Least = null)
{
    public bool IsMissed => Value > Most || Value < Least;

    private string Allowed => Most == 0 ? "none" : Most != null ? $"at most {Most:0.##}" : Least != null ? $"at least {Least:0.##}" : "";

    public override string ToString() => $"  {What,-58}{Value,10:0.##} {Unit,-9} {Allowed,-14} {(IsMissed ? "MISSED" : Allowed == "" ? "" : "ok")}".TrimEnd();
}
