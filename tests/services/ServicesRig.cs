using System.Collections;
using System.Globalization;
using Quarvel.Air.IronSourceSDK;
using Quarvel.Air.Monetization;
using StandIns;
using TamselFramework;

namespace Tests.Services;

/// <summary>The services with their content and stand-ins, and nothing else of the game. It is noon of 1 May 2024.</summary>
internal sealed class ServicesRig(HeadlessOptions? options = null) : HeadlessGame((options ?? new()) with
{
    Scene = "",
    Clock = options?.Clock ?? new SetClock(new DateTime(2024, 5, 1, 12, 0, 0)),
})
{
    /// <summary>The news of ads on the bus, in order, since the services were made.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>With ads of both kinds loaded, and every back end ready.</summary>
    public static ServicesRig Started(HeadlessOptions? options = null) => new ServicesRig(options).Start();

    public ServicesRig Start()
    {
        Create();
        Until(static () => QZ_IronSourceInit.IsGDPROK);
        Pass(2);
        return this;
    }

    /// <summary>Loads the tables and makes the services.</summary>
    public void Create()
    {
        ServiceTemplates.Register(Host);
        VZ_GameAssetManager.Instance.StartDownloading();
        Until(VZ_GameAssetManager.Instance.IsDownloadEnd);
        VZ_UserItemManager.Instance.ForceRefresh();
        _ = VZ_GameValueManager.Instance.GetValue(0);
        Status.CheckLogin();
        if (Status.GetActiveTime() == 0)
            Status.SetActiveTime(Clock.Now.Ticks);
        ServiceObjects.Create();
        Hear<GRewardedVideoOpenEvent>("open");
        Hear<GRewardedVideoCloseEvent>("close");
        Hear<GRewardedVideoSuccessEvent>("success");
        Hear<GRewardedVideoCloseWithoutRewardedEvent>("unpaid");
        Hear<GRewardedVideoFailedEvent>("failed");
        Hear<GInterstitialOpenEvent>("open");
        Hear<GInterstitialCloseEvent>("close");
        Hear<GInterstitialFailedEvent>("failed");
        MarloEventManager.Instance.AddListener<MusicVolumeEvent>(e => Heard.Add($"music={e.Volume}"));
    }

    /// <summary>The calls that a stand-in gets meanwhile, each on one line.</summary>
    public static List<string> CallsTo(StandIn standIn, Action meanwhile)
    {
        var before = standIn.Calls.Count;
        meanwhile();
        return [.. standIn.Calls.Skip(before).Select(Line)];
    }

    /// <summary>Such as <c>LogEvent level_up character='me' level=5</c>. Texts within a map stand in quotes, and random ids get names.</summary>
    public static string Line(Call call) => string.Join(' ', call.Arguments.Select(argument => argument switch
        {
            IDictionary map => string.Join(' ', map.Keys.Cast<object>().Select(key => $"{key}={Value(map[key])}")),
            _ => $"{argument}",
        }).Prepend(call.Name))
        .Replace(Host.Current.Device.Id, "me")
        .Replace(Host.Current.Outside<InstallTrackerStandIn>()?.InstallId ?? "install", "install")
        .Trim();

    private static string Value(object? value) => value is string text ? $"'{text}'" : Convert.ToString(value, CultureInfo.InvariantCulture)!;

    private void Hear<T>(string name) where T : MarloGameEvent
    {
        var thread = Environment.CurrentManagedThreadId;
        MarloEventManager.Instance.AddListener<T>(_ => Heard.Add(Environment.CurrentManagedThreadId == thread ? name : name + " on another thread"));
    }
}
