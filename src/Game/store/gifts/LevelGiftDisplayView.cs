using TamselFramework;

/// <summary>A gift whose level is still to be won. Its button leads to the next level.</summary>
public sealed partial class LevelGiftDisplayView : LevelGiftView
{
    public const string Panel = "XQ_LevelGiftDisplayView";

    public required TextLocalization descTxt { get; init; }

    public void InitView(int level, IReadOnlyList<int> IDList, IReadOnlyList<int> countList)
    {
        descTxt.SetParam("0", $"{level}", refresh: true);
        LayOut(IDList, countList);
    }

    public void OnContinueButtonClicked()
    {
        closeAction = static () => MarloEventManager.Instance.Raise(new StartLevelViewShowEvent());
        Close();
    }
}
