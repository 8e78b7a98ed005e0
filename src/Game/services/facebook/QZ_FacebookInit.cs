namespace Quarvel.Air.Facebook;

/// <summary>Starts the social network's SDK.</summary>
public sealed class QZ_FacebookInit : KeptService<QZ_FacebookInit>
{
    public int AppIndexForAndroid { get; init; }
    public int AppIndexForIOS { get; init; }
    public int AppIndexForEditor { get; init; }

    public int AppIndex => AppIndexForAndroid;

    /// <summary>What an index may be set to.</summary>
    public static IEnumerable<(int Index, string AppId)> AppChoices => (Sdk?.AppIds ?? []).Index();

    private static IAppEvents? Sdk => Host.Current.Outside<IAppEvents>();

    protected override void StartService()
    {
        Sdk?.SelectApp(AppIndex);
        Sdk?.Init(onInitComplete, OnShownChanged);
    }

    private static void onInitComplete() => Sdk?.ActivateApp();

    /// <summary>Does nothing: the game runs on behind the SDK's dialogs.</summary>
    private static void OnShownChanged(bool isShown) { }
}
