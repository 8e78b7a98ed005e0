namespace Quarvel.Air.IronSourceSDK;

/// <summary>What the SDK knows about one ad that was seen. Any of it may be missing.</summary>
public sealed record ImpressionData
{
    public string? auctionId { get; init; }
    public string? adUnit { get; init; }
    public string? country { get; init; }
    public string? ab { get; init; }
    public string? segmentName { get; init; }
    public string? placement { get; init; }
    public string? adNetwork { get; init; }
    public string? instanceName { get; init; }
    public string? instanceId { get; init; }

    /// <summary>In US dollars.</summary>
    public double? revenue { get; init; }
    public string? precision { get; init; }
    public double? lifetimeRevenue { get; init; }
    public string? encryptedCPM { get; init; }

    /// <summary>The whole record, as the JSON text in which it came.</summary>
    public string allData { get; init; } = "";

    public override string ToString() => allData;
}
