using System.Collections;
using Quarvel.Air.Monetization;

namespace Quarvel.Air.IronSourceSDK;

/// <summary>Settles the player's consent, starts the ads with it, and from then on keeps an interstitial loaded.</summary>
public sealed class QZ_IronSourceInit : KeptService<QZ_IronSourceInit>
{
    public const string LogTag = "[QZ_IronSourceInit]";

    private const float PreloadInterval = 1.5f;

    private static readonly PerHost<bool> bGDPRInit = new();

    private bool inited;
    private float tick;

    public string AppKeyForAndroid { get; init; } = BuildSettings.Find("MEDIATION_KEY") ?? "";

    public string AppKey => AppKeyForAndroid;

    /// <summary>The consent step has finished. The start-up waits for it: at most 5 s for the service, and for the player as long as they like.</summary>
    public static bool IsGDPROK => bGDPRInit.Value;

    public static void SetGDPROK() => bGDPRInit.Value = true;

    /// <summary>Once, when the tables are there. A host without ads has nothing to ask about.</summary>
    public void Init()
    {
        if (Host.Current.Outside<IAdMediation>() is { } sdk)
            StartRoutine(crInit(sdk));
        else
            SetGDPROK();
    }

    protected override void HandleFrame()
    {
        if (!inited || (tick += Time.Delta) < PreloadInterval)
            return;
        if (QZ_IronSourceWrapper.IsLoadingInterstitial)
            tick = 0;
        else if (!QZ_IronSourceWrapper.IsInPlayingMode)
        {
            tick = 0;
            if (!QZ_IronSourceWrapper.IsInterstitialOK)
                QZ_IronSourceWrapper.Instance.LoadInterstitial();
        }
    }

    protected override void HandleAppPaused(bool paused) => Host.Current.Outside<IAdMediation>()?.OnApplicationPause(paused);

    private IEnumerator crInit(IAdMediation sdk)
    {
        var log = Host.Current.Log;
        bGDPRInit.Value = false;
        var consentCheck = QZ_MonetizationPolicyControl.CheckPlayerGDPR();
        if (!consentCheck)
        {
            yield return StartRoutine(QZ_OrvikAttributeManager.GetGDPRMessage());
            consentCheck = QZ_MonetizationPolicyControl.TryCheckGDPR(QZ_OrvikAttributeManager.bCanGDPR);
        }

        if (consentCheck)
        {
            while (QZ_MonetizationPolicyControl.Consent == null)
                yield return null;
            var consent = QZ_MonetizationPolicyControl.Consent.Value;
            log.Info($"{LogTag} GDPR Consent: {consent}  bCanGDPR: {QZ_OrvikAttributeManager.bCanGDPR}");
            sdk.SetConsent(consent);
            sdk.SetMetaData("AdMob_TFUA", consent.ToString());
        }
        else
            log.Info($"{LogTag} GDPR bCanGDPR: {QZ_OrvikAttributeManager.bCanGDPR}");

        SetGDPROK();
        log.Info($"{LogTag} GDPR consentCheck: {consentCheck}");
        sdk.Init(AppKey, "rewardedvideo", "interstitial");
        QZ_IronSourceWrapper.RegisterCallbacks();
        inited = true;
    }
}
