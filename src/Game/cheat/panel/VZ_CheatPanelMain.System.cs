/*
 * Switches the language of the social terms, the review mode and the log, raises test errors, and
 * wipes the saved data. Most buttons of SystemPage act at once through the host or a static
 * setting. The wipe takes a longer way: SecondTap asks first, DeleteData then hooks Wipe to the
 * end of the host and quits, and Wipe does the deleting once the game has ended.
 */
using Quarvel.Air.Firebase;

/// <summary>The page for languages, crash reports, the log and the wipe.</summary>
public sealed partial class VZ_CheatPanelMain
{
    public const string DebugReviewModeToggleKey = "DebugReviewModeToggle";

    /// <summary>
    /// These are the numbers stored under the key. A missing key is read as ReviewOff in
    /// ToggleReviewMode.
    /// </summary>
    private const int ReviewOn = 1, ReviewOff = 2;
    private const string WipeCaption = "Delete data";

    /// <summary>
    /// Wipe deletes only the files named here, so a new save file has to be added or it outlives
    /// the wipe.
    /// </summary>
    private static readonly string[] saveFiles =
        ["UserItem", "UserStatus", "UserLevelData", "UserSocial", "UserShop", "UserCache", "QZ_PlacementRecord", "QZ_LevelRushRecord"];

    public void SetEnglish() => SocialTerms.CurrentLanguage = "English (United States)";

    public void SetChinese() => SocialTerms.CurrentLanguage = "Chinese (Simplified)";

    public void SetFrench() => SocialTerms.CurrentLanguage = "French (Standard)";

    public void SetGerman() => SocialTerms.CurrentLanguage = "German (Standard)";

    public void SetSpanish() => SocialTerms.CurrentLanguage = "Spanish (Spain)";

    public void SetRussia() => SocialTerms.CurrentLanguage = "Russian (Russia)";

    public void ToggleReviewMode()
    {
        var preferences = Host.Current.Preferences;
        // With no key the default 2 is not below 2, so the first toggle stores 1. The next one
        // finds 1 and stores 2, and so on.
        var mode = preferences.GetInt(DebugReviewModeToggleKey, ReviewOff) < ReviewOff ? ReviewOff : ReviewOn;
        preferences.Set(DebugReviewModeToggleKey, mode);
        Host.Current.Log.Info($"CheatSet ReviewMode key : {mode}");
    }

    public void ClearDebugReviewModeSetting()
    {
        // Removes the key and does not store ReviewOff, so whoever reads it next gets their own
        // default.
        Host.Current.Preferences.Delete(DebugReviewModeToggleKey);
        Host.Current.Quit();
    }

    /// <summary>
    /// Nothing here catches it, so it leaves the click handler as a real unhandled error would;
    /// CrashlyticsLogException only files a report and goes on.
    /// </summary>
    public void CrashlyticsThrowException() => throw new InvalidOperationException("This is Fake Crashlytics Throw Exception!");

    public void CrashlyticsLogException() =>
        QZ_CrashlyticsUtility.LogException("This is Fake Crashlytics Log Exception!", "This is Fake Crashlytics Stacktrace!");

    /// <summary>
    /// This page has no button that switches the log on again.
    /// </summary>
    public void DisableLog() => Host.Current.Log.Enabled = false;

    /// <summary>Ends the game, and deletes when it has ended: whatever still ran or saved would bring the files back.</summary>
    public void DeleteData()
    {
        // Hooked up before Quit, so that the handler is in place when the host ends.
        Host.Current.Ended += Wipe;
        Host.Current.Quit();
    }

    /// <summary>What the stand-ins keep stays: they are the world outside.</summary>
    private static void Wipe(Host host)
    {
        foreach (var file in saveFiles)
            host.Storage.Delete(file);
        Status.Clear();
        host.Preferences.DeleteAll();
        // Saved after DeleteAll, so that the emptied preferences are what gets stored.
        host.Preferences.Save();
        BundleCache.Clear();
    }

    /// <summary>
    /// Init reuses or creates the holder, and a new one hides its viewer as it is created, so Show
    /// has to come last.
    /// </summary>
    private static void OpenLog() => VZ_ReporterPanelMain.Init(LogViewer.Template).Viewer.Show();

    /// <summary>
    /// The delete button is a SecondTap: the first tap only swaps the caption for the question, and
    /// the next one calls DeleteData.
    /// </summary>
    private CheatPage SystemPage() => new CheatPage("System")
        .Heading("Language of the social network's terms")
        .Buttons(("English", SetEnglish), ("Chinese", SetChinese), ("French", SetFrench))
        .Buttons(("German", SetGerman), ("Spanish", SetSpanish), ("Russian", SetRussia))
        .Heading("Review mode")
        .Buttons(("Toggle review mode", ToggleReviewMode), ("Clear it and quit", ClearDebugReviewModeSetting))
        .Heading("Crash reports")
        .Buttons(("Throw an exception", CrashlyticsThrowException), ("Report an exception", CrashlyticsLogException))
        .Heading("Log")
        .Buttons(("Open the log", OpenLog), ("Switch the log off", DisableLog))
        .Row(CheatPage.Label(""))
        .Heading("A clean slate: ends the game")
        .Row(SecondTap.Template(WipeCaption, "Tap again to delete everything", DeleteData));
}
