using TamselFramework;

/// <summary>A line of text, or a few rewards, over a half dark screen. It makes way for a tutorial.</summary>
public sealed partial class VZ_UICommonPopup : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_CommonPopUpView";

    private const float TextStays = 5;
    private const float FadingAlpha = 0.5f, FadingTime = 0.5f;

    private bool isShow;
    private Routine? autoClose;

    /// <summary>The popup's own backdrop; it carries an image.</summary>
    public required SceneObject fading { get; init; }
    public required SceneObject wordGroup { get; init; }
    public required Text wordText { get; init; }
    public required SceneObject rewardGroup { get; init; }
    public required SceneObject grid { get; init; }

    /// <summary>Makes a cell with a <see cref="VZ_UIReward"/>.</summary>
    public required Func<SceneObject> rewardItemPrefab { get; init; }

    /// <summary>A new one, which is not shown yet.</summary>
    public static VZ_UICommonPopup? Load() => VZ_UIManager.Instance.LoadPanel<VZ_UICommonPopup>(Panel);

    /// <summary>Shows a line for five seconds.</summary>
    public void ShowText(string textString)
    {
        wordGroup.Active = true;
        rewardGroup.Active = false;
        wordText.Value = textString;
        Open();
        autoClose = EngineTimer.Start(this, TextStays, Close);
    }

    /// <summary>Shows one cell for each item, until the player closes it.</summary>
    public void ShowReward(List<int> itemList, List<int> countList, int tipIndex = 0)
    {
        wordGroup.Active = false;
        rewardGroup.Active = true;
        TransformUtility.KillChildren(grid);
        grid.Scale = new(itemList.Count <= 2 ? 1.45f : 0.8f);
        for (var i = 0; i < itemList.Count; i++)
        {
            var cell = rewardItemPrefab();
            cell.SetParent(grid, keepWorld: false);
            cell.Get<VZ_UIReward>()!.UpdateInformation(itemList[i], countList[i]);
        }
        Open();
    }

    public void ShowLottoryReward(VZ_GameDataLottory reward) { }

    public override void Show()
    {
        base.Show();
        isShow = true;
    }

    public override void Close()
    {
        if (!isShow)
            return;
        StopRoutine(autoClose);
        isShow = false;
        base.Close();
        FadeBackdrop(0);
        // The popup is gone before its backdrop would have faded, so nothing on it can tell.
        EngineTimer.Instance.StartTimer(FadingTime, () => MarloEventManager.Instance.Raise(new CommonPopupCloseEvent()));
    }

    protected override void HandleFrame()
    {
        if (TutorialManager.IsTutorialRunning())
            Close();
    }

    private void Open()
    {
        fading.Active = true;
        FadeBackdrop(FadingAlpha);
        Show();
    }

    private void FadeBackdrop(float alpha)
    {
        var image = fading.Image;
        Host.Current.Tweens.Stop(image);
        image.FadeTo(alpha, FadingTime);
    }
}
