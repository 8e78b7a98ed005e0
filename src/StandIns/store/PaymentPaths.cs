using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace StandIns;

/// <summary>The payment server's part of the stand-in server. It accepts what the stand-in store has signed.</summary>
public static class PaymentPaths
{
    private const int Verified = 0, Refused = 1;

    public static void Map(ServerStandIn server) => server.Map(PaymentCheck.Path, static request =>
    {
        var isSigned = JsonSerializer.Deserialize<Check>(request.Body) is { receiptData: { } data } check && check.sign == Sign(data);
        return ServerReply.Json(new { verified = isSigned ? Verified : Refused });
    });

    /// <summary>A digest without a key: it shows that a receipt arrived whole, and proves nothing else.</summary>
    public static string Sign(string receiptData) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(receiptData)));

    private sealed record Check(string? receiptData, string? sign);
}
