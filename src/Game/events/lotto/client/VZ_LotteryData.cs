using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lottery.Real;

/// <summary>The day's lotto, as the service tells it.</summary>
public sealed class VZ_LotteryData
{
    /// <summary>Reads the "data" of an info reply. A key that is missing leaves its default.</summary>
    /// <exception cref="JsonException">A list of tickets is no JSON, or lacks something.</exception>
    /// <exception cref="InvalidOperationException">A value is of the wrong kind.</exception>
    public VZ_LotteryData(JsonObject data)
    {
        UserID = (string?)data["user_id"] ?? "";
        EndTimeStamp = (long?)(double?)data["end_timestamp"] ?? 0;
        Signature = (string?)data["signature"] ?? "";
        Status = (string?)data["status"] == nameof(LotteryStatus.close) ? LotteryStatus.close : LotteryStatus.open;
        Date = (string?)data["date"] ?? "";
        DrawBase = Tickets(data["draw"]).FirstOrDefault() ?? new LotteryBase();
        UserChooseList = Tickets(data["choose"]);
        RecommendList = Tickets(data["recommend"]);
    }

    public string UserID { get; }
    public long EndTimeStamp { get; }

    /// <summary>The service's own; it is not verified.</summary>
    public string Signature { get; }

    public LotteryStatus Status { get; }
    public string Date { get; }

    /// <summary>The drawn numbers.</summary>
    public LotteryBase DrawBase { get; }

    public List<LotteryBase> UserChooseList { get; }

    /// <summary>Tickets that the service proposes.</summary>
    public List<LotteryBase> RecommendList { get; }

    public bool CheckStatusOpen() => Status == LotteryStatus.open;

    public LotteryBase GetOpenLottery() => DrawBase;

    /// <param name="list">A text that itself holds a JSON array.</param>
    private static List<LotteryBase> Tickets(JsonNode? list) =>
        (string?)list is { Length: > 0 } text ? [.. Required(JsonNode.Parse(text)).AsArray().Select(ticket => Ticket(Required(ticket)))] : [];

    private static LotteryBase Ticket(JsonNode ticket) =>
        new([.. Required(ticket["commons"]).AsArray().Select(number => (long)Required(number))], (long)Required(ticket["lucky"]));

    private static JsonNode Required(JsonNode? node) => node ?? throw new JsonException("A part of a ticket is missing.");
}
