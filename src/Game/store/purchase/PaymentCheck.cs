using System.Text;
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
    public static bool? Verdict(WebRequest request) =>
        request is { IsDone: true, Error: null } && JsonReading.Parse(request.Text).At("verified").Long() is { } code ? code == 0 : null;
}
