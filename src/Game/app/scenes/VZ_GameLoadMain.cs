using System.Collections;
using Quarvel.Air.Monetization;

/// <summary>Runs a switch of scenes: behind the closed curtain over an empty scene, in which the old one's memory is freed, to the target.</summary>
public sealed class VZ_GameLoadMain : Component
{
    private const float HopPause = 1, TargetPause = 0.5f;

    private static readonly PerHost<VZ_GameLoadMain?> sSelf = new();

    private string sceneName = "";
    private bool canBeginLoad;
    private Routine? running;

    /// <summary>Made on first use; it survives all scene changes.</summary>
    public static VZ_GameLoadMain Instance =>
        sSelf.Value ?? Host.Current.Scenes.Add(new SceneObject("[GameLoadMain]") { Components = { new VZ_GameLoadMain() } }).Get<VZ_GameLoadMain>()!;

    /// <summary>From <see cref="Reserve"/> until the target is loaded.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>Marks a new switch as begun, and stops the last one if that has yet to open the curtain.</summary>
    public void Reserve()
    {
        IsBusy = true;
        StopRoutine(running);
    }

    public void SetLoadLevel(string sceneName)
    {
        this.sceneName = sceneName;
        canBeginLoad = true;
    }

    protected override void HandleCreated()
    {
        sSelf.Value = this;
        Host.Current.Scenes.Keep(Object);
    }

    protected override void HandleFrame()
    {
        if (!canBeginLoad)
            return;
        canBeginLoad = false;
        running = StartRoutine(RunLoadLevel());
    }

    private IEnumerator RunLoadLevel()
    {
        var (host, curtain) = (Host.Current, VZ_UILoadingProgress.Instance);
        while (curtain is { InComplete: false })
            yield return null;

        // Panels and pools survive scenes: neither may carry anything of the old one along.
        VZ_UIManager.Instance?.ClearPanel();
        for (var hop = host.Scenes.Load(VZ_GameSceneLoading.SceneName, PoolManager.DespawnAll); !hop.IsDone;)
            yield return null;
        host.Device.CollectGarbage();
        yield return Wait.Seconds(HopPause);

        for (var target = host.Scenes.Load(sceneName); !target.IsDone;)
            yield return null;
        IsBusy = false;
        host.Device.CollectGarbage();
        yield return Wait.Seconds(TargetPause);

        curtain?.CloseProgress();
        OfferInterstitial();
    }

    /// <summary>A return to the map may bring an advert, unless the end of the level has just brought one.</summary>
    private void OfferInterstitial()
    {
        if (sceneName == VZ_UILoadLevelManager.HomeScene && QZ_MonetizationUtility.IsReadyForPlacement(EPlacement.BackToMap)
            && VZ_UserStatusManager.bCacInterstitialBackToMap)
            QZ_MonetizationUtility.TryShowInterstitial(EPlacement.BackToMap);
        else
            VZ_UserStatusManager.bCacInterstitialBackToMap = true;
    }
}
