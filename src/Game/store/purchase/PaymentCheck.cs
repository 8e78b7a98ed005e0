using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>Asks the payment server whether the store really issued a receipt.</summary>
public static class PaymentCheck
{
    public const string Path = "/liteapi/check/google";

    /// <summary>Seconds.</summary>
    public const float TimeLimit = 10;

    public static WebRequest Send(string receiptData, string signature)
    {
        var body = new JsonObject
        {
            ["ProjectName"] = "Pavendry",
            ["Platform"] = "googlePlay",
            ["receiptData"] = receiptData,
            ["sign"] = signature,
        }.ToJsonString();
        TamselFramework.GameDebug.Log(body);
        return Host.Current.Web.Post(ServerSettings.PayServer + Path, Encoding.UTF8.GetBytes(body));
    }

    /// <summary>Whether the receipt is good; none without a readable answer.</summary>
    public static bool? Verdict(WebRequest request)
    {
        if (request is not { IsDone: true, Error: null })
            return null;
        try
        {
            using var reply = JsonDocument.Parse(request.Bytes);
            return reply.RootElement is { ValueKind: JsonValueKind.Object } root
                && root.TryGetProperty("verified", out var verified) && verified.ValueKind == JsonValueKind.Number && verified.TryGetDouble(out var code)
                ? code == 0 : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
