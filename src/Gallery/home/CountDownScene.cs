namespace Gallery;

public sealed class CountDownScene() : GalleryScene("countdown", "the count-down gift, with five seconds left on its clock")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static _ => Host.Current.Scenes.Add(ButtonColumn.Opening(("open", Open))));

    private static void Open()
    {
        // The clock is read at the press, so each press sets the end five seconds ahead again;
        // tick and gift are both stored before the panel is shown.
        VZ_UserStatusManager.Instance.SetCountDownTick(UnbiasedTime.Instance.Now.AddSeconds(5).Ticks);
        VZ_UserStatusManager.Instance.SetCountDownGift(22);
        VZ_UIManager.Instance.ShowPanel(VZ_UICountDownView.Panel);
    }
}
