namespace Quarvel.Air.Analytics;

/// <summary>The keys of an event's parameters, sent by name. Up to dt02 they are typed slots, to which each event gives its own meaning.</summary>
public enum EField
{
    str0, str1, str2, str3, str4, str5, str6,
    int00, int01, int02, int03, int4, int5, int6, int7, int8, int9, int10, int11, int12,
    bool0, bool1, bool2,
    float0, float1, float2, float3,
    double0, double1, double2, double3,
    dt00, dt01, dt02,
    AFContentId, AFContentType, AFRevenue, AFCurrency,
    GFBCharacter, GFBLevel, GFBItemName, GFBVirtualCurrencyName, GFBValue,
    game_id,
    error_reason,
    AFNetwork, AFAdSource, AFAdType, AFPrice,
    channel,
    Count,
}
