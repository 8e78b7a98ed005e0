public sealed partial class VZ_UISpinGame
{
    public static SceneObject Template()
    {
        // Both wheels want their button callbacks before the popup exists, so the lambdas capture
        // this variable and read it only on a click, when it has long been set.
        VZ_UISpinGame? view = null;
        var free = VZ_UISpinNormal.Template(() => view!.StartSpin());
        var ads = VZ_UISpinAds.Template(() => view!.AdsSpin(), () => view!.OnUserQuit(), () => view!.ShowRatioTip());

        // As dark from its first frame as the prize of the level before it, so that the level does not flash up between them.
        var dim = Kit.Backdrop();
        dim.Image.Alpha = 0.9f;

        var coins = ItemCounter.Template("icon-coin", VZ_UserItem.diamondId).On(320, 100);
        var cash = ItemCounter.Template("icon-cash", VZ_UserItem.dollarId).On(770, 100);
        coins.Scale = cash.Scale = new Vector3(1.18f);
        // Stays off until WaitForCollection turns it on for coins or cash; OnFinishSpin turns it
        // off again.
        var money = new SceneObject("Money")
        {
            Active = false,
            Components = { new CanvasGroup(), new ClipPlayer { Clips = { new Clip("in", 0.2f).Fade("", (0, 0), (0.2f, 1)) } } },
            Children = { coins, cash },
        };
        // SendIcons adds the flying icons here and passes this object's world position to each of
        // them.
        var flight = new SceneObject("TopLayer").On(540, WheelStage.Middle);

        view = new VZ_UISpinGame
        {
            SpinNormal = free.Get<VZ_UISpinNormal>()!, SpinAds = ads.Get<VZ_UISpinAds>()!, Mask = dim,
            FxReward = VZ_UICollection.Template, TopLayer = flight,
            MoneyObj = money, CoinAnchor = coins.Get<ItemCounter>()!, DollarAnchor = cash.Get<ItemCounter>()!,
        };
        // The wheels report the end of a spin and of the way out through SpinGame, which is null
        // until this line.
        view.SpinNormal.SpinGame = view.SpinAds.SpinGame = view;
        var root = new SceneObject(nameof(VZ_UISpinGame)) { Active = false, Stretch = 0, Components = { view }, Children = { dim, free, ads, money, flight } };
        // Must follow the assembly of the tree, and must count inactive objects, since the root
        // itself is still off.
        view.buttons = [.. root.GetAllInChildren<Button>(inactiveToo: true)];
        return root;
    }
}
