/*
 * Checks the small parts that display rewards: the icon with its count, the coins that fly to a
 * counter, and the welcome-back list. They are built from their templates or taken from a gallery
 * scene, and their texts, callbacks and remaining objects are compared.
 */
namespace Tests.Store;

public sealed class RewardWidgetTests
{
    [Fact]
    public void An_icon_writes_its_count_as_time_money_or_pieces()
    {
        using var game = new ShopGame("products");
        var catalogue = RewardItems.Template().Get<RewardItems>()!;
        (int Id, int Count, string Text)[] cases =
            [(1001, 30, "30min"), (1001, 60, "1h"), (1001, 135, "2h15min"), (402, 3, "x3"), (6, 1250, VZ_GameUtility.TransformDollar(1250, 58))];
        foreach (var (id, count, text) in cases)
        {
            var icon = catalogue.GetItemByID(id)!.Instantiate(new SceneObject());
            icon.InitView(count, "x");
            // The catalogue's own item must stay blank, since every icon is instantiated from it.
            Assert.Equal((text, ""), (icon.countTxt.Value, catalogue.GetItemByID(id)!.countTxt.Value));
        }
        Assert.Null(catalogue.GetItemByID(7));
    }

    [Fact]
    public void Flying_coins_reach_their_counter_call_back_once_each_and_leave_nothing_behind()
    {
        using var game = new ShopGame("products");
        var layer = VZ_UIManager.Instance.GetTopLayer();
        var counter = new SceneObject("Counter").At(300, 800);
        layer.Children.Add(counter);
        List<string> calls = [];
        for (var index = VZ_OsgarGlobals.Instance.LoginBonusCollectCount; index > 0; index--)
        {
            // The number is copied because the loop variable is shared by all callbacks and would
            // have moved on by the time they run.
            var (coin, number) = (VZ_UICollection.Template().At(-200, -500).Get<VZ_UICollection>()!, index);
            layer.Children.Add(coin.Object);
            coin.PlayCollectionAnimation(1, coin.Object.WorldPosition, counter, index, () => Arrive("first"), () => Arrive("last"));

            void Arrive(string which) => calls.Add($"{which} {number} {Vector3.Distance(coin.currentObj!.WorldPosition, counter.WorldPosition):0.00}");
        }
        game.Pass(3);
        // Only the highest index reports the first arrival and only index 1 the last, each when
        // its coin is at the counter.
        Assert.Equal(["first 7 0.00", "last 1 0.00"], calls);
        Assert.Equal((1, 0), (layer.ChildCount, counter.ChildCount));
    }

    [Fact]
    public void The_welcome_back_list_leaves_out_what_was_not_given()
    {
        using var game = new ShopGame("welcome-back");
        var view = game.Until<VZ_UIWelcomebackView>();
        view.Setup([50, 2, 0, 1]);
        // The third amount is 0 and gets no entry.
        Assert.Equal(["x50", "x2", "x1h"], view.rewards.SelectMany(TextsOf));
    }
}
