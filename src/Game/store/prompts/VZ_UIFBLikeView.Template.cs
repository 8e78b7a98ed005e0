public sealed partial class VZ_UIFBLikeView
{
    public static SceneObject Template()
    {
        var view = new VZ_UIFBLikeView();
        // The shine comes first, so it lies behind the thumb.
        var thumb = Kit.Group("Thumb", StoreKit.Shine(340, Kit.Gold, 0.6f), Kit.Decor("share-thumb", 1.1f));
        // The number comes from the same constant that ShowFBPage stores as the reward, so the
        // promise and the noted amount can't drift apart.
        var reward = Kit.Group("Reward",
            Kit.Decor("icon-coins", 0.8f).At(-84, 0), Kit.Label($"{RewardCoins}", 72, 180).Tinted(Kit.Pale).At(48, 0));
        return PopupFrame.Around(view, SocialPanel.Body(
            PopupFrame.Title(new TextId("UI_Title_LikeUs")), view.Close, thumb, reward, Kit.Label(new TextId("UI_Like_Button"), 52, 360), view.ShowFBPage));
    }
}
