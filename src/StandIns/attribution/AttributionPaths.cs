using System.Security.Cryptography;
using System.Text;
using Quarvel.Air.Monetization;

namespace StandIns;

/// <summary>The attribution service: it wants consent asked for in the European Union, and values every impression at 0.</summary>
public static class AttributionPaths
{
    private const string SignatureField = "&signature=";

    public static void Map(ServerStandIn server)
    {
        server.Map("/api/gdpr", Signed(static request =>
            new { is_gdpr_dialog = QZ_MonetizationPolicyControl.EuropeanUnionRegionCodes.Contains(request.Form["mcc"]) }));
        server.Map("/api/login", Signed(static _ => new { }));
        server.Map("/api/ad_worth", Signed(static _ => new { worth = 0 }));
    }

    private static Func<ServerRequest, HttpResponseMessage> Signed(Func<ServerRequest, object> data) =>
        request => ServerReply.Json(HasSignature(request) ? new { status = 1, data = data(request) } : new { status = 0 });

    /// <summary>The last field is the digest of all that stands before it, with the secret appended.</summary>
    private static bool HasSignature(ServerRequest request) =>
        request.Text.Split(SignatureField) is [var signed, var signature]
        && signature == Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(signed + BuildSettings.Find("ATTRIBUTION_SECRET"))));
}
