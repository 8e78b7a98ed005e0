namespace Quarvel.Air.Monetization;

/// <summary>The player's answer to whether ads may use data from the device. It is asked for once and kept with the preferences.</summary>
public sealed partial class QZ_MonetizationPolicyControl
{
    public const string LogTag = "[QZ_MonetizationPolicyControl]";
    public const string GDPRKey = "GDPR_Consent_WRB";
    public const string CCPAKey = "CCPA_Consent_WRB";

    private static readonly PerHost<bool?> consent = new();
    private static readonly PerHost<EPolicyType> policyType = new(static () => EPolicyType.None);

    public enum EPolicyType { None = -1, GDPR, CCPA }

    /// <summary>Under which law an answer is stored. A stored one is read while this is None, so that it is not written back.</summary>
    public static EPolicyType PolicyType { get => policyType.Value; set => policyType.Value = value; }

    /// <summary>None until the player has answered.</summary>
    public static bool? Consent
    {
        get => consent.Value;
        set
        {
            consent.Value = value;
            if (value is not { } answer || PolicyType == EPolicyType.None)
                return;
            if (PolicyType == EPolicyType.GDPR)
                Host.Current.Log.Info($"{LogTag} {GDPRKey} Set {answer}");
            Host.Current.Preferences.Set(PolicyType == EPolicyType.GDPR ? GDPRKey : CCPAKey, answer.ToString());
            Host.Current.Preferences.Save();
        }
    }

    /// <summary>Whether an answer is stored; it becomes <see cref="Consent"/>.</summary>
    public static bool CheckPlayerGDPR()
    {
        if (Host.Current.Preferences.GetText(GDPRKey) is not { Length: > 0 } stored)
            return false;
        Consent = stored == bool.TrueString;
        Host.Current.Log.Info($"{LogTag} consent is {Consent}");
        return true;
    }

    /// <summary>Opens the screen if the attribution service has asked for it, and says so.</summary>
    public static bool TryCheckGDPR(bool canGDPR)
    {
        RegionLog();
        if (!canGDPR)
            return false;
        PolicyType = EPolicyType.GDPR;
        OpenRequestBoard();
        return true;
    }

    public static bool TryCheckCCPA() => IsInCalifornia();

    public static void OpenRequestBoard() => Host.Current.Scenes.LoadOnTop(SceneName);
}
