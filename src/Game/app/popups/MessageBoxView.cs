/*
 * Loads a message panel, fills it while it is still inactive and only then shows it. The static
 * methods go through Open, which hands the loaded box to one of the Init methods, and these all
 * end in InitView. The callbacks are only stored there; PostClose later picks one of them by the
 * button that was pressed.
 */
using TamselFramework;

/// <summary>A message with an OK button. What follows runs when the box is gone, so it may open the next popup.</summary>
public sealed partial class MessageBoxView : VZ_UIMoveAnimationView
{
    public const string defaultViewPrefab = "XQ_MessageBoxView";

    private Callback? closeAction, okAction;
    /// <summary>
    /// Only OnOKButtonClicked changes this, so closing the box in another way leads to closeAction.
    /// </summary>
    private EChoice choice = EChoice.Close;

    public required Text titleTxt { get; init; }
    public required Text msgTxt { get; init; }
    public required Text okTxt { get; init; }
    public required SceneObject closeButton { get; init; }

    /// <summary>For information, warning and error.</summary>
    public required string[] defaultTitles { get; init; }

    public enum EChoice { Close, OK }
    public enum EMessageType { Info, Warning, Error }

    public static void ShowInfoView(string msg, Callback? onClose = null, string? viewPrefab = null) => Open(viewPrefab, box => box.InitInfoView(msg, onClose));

    public static void ShowWarningView(string msg, Callback? onClose = null, string? viewPrefab = null) =>
        Open(viewPrefab, box => box.InitWarningView(msg, onClose));

    public static void ShowErrorView(string msg, Callback? onClose = null, string? viewPrefab = null) =>
        Open(viewPrefab, box => box.InitErrorView(msg, onClose));

    public void InitInfoView(
        string msg, Callback? onClose = null, Callback? onOK = null, bool showClose = false, string? title = null, string? okText = null) =>
        InitView(msg, onClose, onOK, showClose, TitleOr(title, EMessageType.Info), okText);

    public void InitWarningView(
        string msg, Callback? onClose = null, Callback? onOK = null, bool showClose = false, string? title = null, string? okText = null) =>
        InitView(msg, onClose, onOK, showClose, TitleOr(title, EMessageType.Warning), okText);

    public void InitErrorView(
        string msg, Callback? onClose = null, Callback? onOK = null, bool showClose = false, string? title = null, string? okText = null) =>
        InitView(msg, onClose, onOK, showClose, TitleOr(title, EMessageType.Error), okText);

    /// <param name="onOK">Without it, OK runs <paramref name="onClose"/> too.</param>
    public void InitView(string msg, Callback? onClose, Callback? onOK, bool showClose, string? title, string? okText)
    {
        msgTxt.Value = msg;
        closeAction = onClose;
        // The static methods pass no onOK and keep the close button hidden, so their callback is
        // reached from OK through this fallback.
        okAction = onOK ?? onClose;
        closeButton.Active = showClose;
        // A null or empty title or okText keeps the text that the template brought along.
        if (!string.IsNullOrEmpty(title))
            titleTxt.Value = title;
        if (!string.IsNullOrEmpty(okText))
            okTxt.Value = okText;
    }

    public void OnOKButtonClicked()
    {
        // Set before Close, because PostClose reads it once the box has left.
        choice = EChoice.OK;
        Close();
    }

    public override void PostClose()
    {
        base.PostClose();
        (choice == EChoice.OK ? okAction : closeAction)?.Invoke();
    }

    /// <summary>
    /// The enum value is the index: Info reads entry 0, Warning 1 and Error 2, so defaultTitles
    /// needs three entries in that order.
    /// </summary>
    private string TitleOr(string? title, EMessageType type) => string.IsNullOrEmpty(title) ? defaultTitles[(int)type] : title;

    private static void Open(string? viewPrefab, Action<MessageBoxView> fill)
    {
        var name = string.IsNullOrEmpty(viewPrefab) ? defaultViewPrefab : viewPrefab;
        // Without a panel nothing is shown, and the callback passed to the static method does not
        // run.
        if (VZ_UIManager.Instance.LoadPanel<MessageBoxView>(name) is not { } box)
            return;
        // The panel comes back inactive, so filling it before Show keeps the template's own text
        // from being seen.
        fill(box);
        box.Show();
    }
}
