using System.Collections.Specialized;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace StandIns;

/// <summary>The lotto of the stand-in server. It keeps the tickets of the running UTC day, draws by the date, and pays nothing.</summary>
/// <param name="key">What the requests are signed with.</param>
public sealed class LottoService(Storage storage, string key, Func<DateTime> utcNow)
{
    private const int Success = 0, WrongSignature = 1, BadTicket = 2;
    private const int Numbers = 5, HighestNumber = 35, HighestLucky = 10, Proposals = 3;

    private readonly StateFile<Day> state = new(storage, "lotto.json");

    private DateOnly Today => DateOnly.FromDateTime(utcNow());

    public void MapTo(ServerStandIn server)
    {
        server.Map("/" + VZ_LotteryManager.GET, request => IfSigned(request.Query, Info));
        server.Map("/" + VZ_LotteryManager.CHOOSE, request => IfSigned(request.Form, Choose));
        server.Map("/" + VZ_LotteryManager.CLAIM, request => IfSigned(request.Form, _ => Reply(Success, "success")));
        server.Map("/" + VZ_LotteryManager.HISTORY, request => IfSigned(request.Form, _ => Reply(Success, "success")));
    }

    private static object Reply(int code, string message) => new { code, message };

    private static Ticket RandomTicket(Random random)
    {
        // Shuffling all 35 numbers and taking the first five gives different numbers without a
        // retry. The upper bound of Next is exclusive, hence the 1 added for the lucky number.
        int[] numbers = [.. Enumerable.Range(1, HighestNumber)];
        random.Shuffle(numbers);
        return new Ticket([.. numbers[..Numbers].Order()], random.Next(1, HighestLucky + 1));
    }

    /// <summary>None unless it has five different numbers and a lucky one, all in their ranges.</summary>
    private static Ticket? ReadTicket(NameValueCollection fields)
    {
        try
        {
            var numbers = JsonSerializer.Deserialize<int[]>(fields["commons"] ?? "") ?? [];
            // Counts the different numbers that lie in range: [1,2,3,4,4] and [1,2,3,4,36] both
            // reach only four and are refused.
            return numbers.Length == Numbers && numbers.Distinct().Count(number => number is >= 1 and <= HighestNumber) == Numbers
                && int.TryParse(fields["lucky"], CultureInfo.InvariantCulture, out var lucky) && lucky is >= 1 and <= HighestLucky
                ? new Ticket(numbers, lucky)
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private HttpResponseMessage IfSigned(NameValueCollection fields, Func<NameValueCollection, object> answer)
    {
        // The signed text has the fields in ordinal order of their names, without the signature.
        // Values are escaped, except commons, which stays raw:
        // commons=[1,2,3,4,5]&lucky=7&user_id=a%20b. OfType drops the null key that a query part
        // without "=" gets.
        var signed = fields.AllKeys.OfType<string>().Where(name => name != "signature").Order(StringComparer.Ordinal)
            .Select(name => $"{name}={(name == "commons" ? fields[name] : Uri.EscapeDataString(fields[name]!))}");
        return ServerReply.Json(fields["signature"] == Sign(string.Join('&', signed)) ? answer(fields) : Reply(WrongSignature, "wrong signature"));
    }

    private string Sign(string text) => Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(text + key)));

    private object Info(NameValueCollection fields)
    {
        // The seed is the day's number, so all users get the same draw and the same proposals
        // throughout the day.
        var (user, random) = (fields["user_id"] ?? "", new Random(Today.DayNumber));
        // The draw must be the first use of random: taking the proposals before it would change
        // the day's result.
        var draw = JsonSerializer.Serialize(new[] { RandomTicket(random) });
        // The values of draw, choose and recommend are JSON texts inside the JSON, to be parsed a
        // second time. The signature covers the exact text of draw. The end is the next midnight
        // in UTC.
        return new
        {
            code = Success,
            message = "success",
            data = new
            {
                user_id = user,
                date = Today.ToString("yyyy-M-d", CultureInfo.InvariantCulture),
                status = "open",
                end_timestamp = new DateTimeOffset(Today.AddDays(1), TimeOnly.MinValue, TimeSpan.Zero).ToUnixTimeSeconds(),
                draw,
                choose = JsonSerializer.Serialize(TodaysTickets().GetValueOrDefault(user) ?? []),
                recommend = JsonSerializer.Serialize(Enumerable.Range(0, Proposals).Select(_ => RandomTicket(random))),
                signature = Sign(draw),
            },
        };
    }

    private object Choose(NameValueCollection fields)
    {
        if (ReadTicket(fields) is not { } ticket)
            return Reply(BadTicket, "bad ticket");
        var (user, tickets) = (fields["user_id"] ?? "", TodaysTickets());
        // Adds to the user's earlier tickets of the day; the same numbers sent twice are kept
        // twice.
        tickets[user] = [.. tickets.GetValueOrDefault(user) ?? [], ticket];
        state.Save();
        return Reply(Success, "success");
    }

    private Dictionary<string, List<Ticket>> TodaysTickets()
    {
        // Both are replaced together, so yesterday's tickets are not taken for today's. Reach the
        // tickets through this method, not through state.
        if (state.Value.Date != Today)
            (state.Value.Date, state.Value.Tickets) = (Today, []);
        return state.Value.Tickets;
    }

    /// <summary>
    /// The parameter names become the JSON names, as in {"commons":[1,2,3,4,5],"lucky":7}. Renaming
    /// them changes both the replies and the saved file.
    /// </summary>
    private sealed record Ticket(int[] commons, int lucky);

    private sealed class Day
    {
        public DateOnly Date { get; set; }

        /// <summary>By user id.</summary>
        public Dictionary<string, List<Ticket>> Tickets { get; set; } = [];
    }
}
