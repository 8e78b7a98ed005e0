namespace Tests.Data;

public sealed class TableStoreTests : IDisposable
{
    private Host host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ManagersMadeBeforeTheFileArrivedAnswerAfterwards()
    {
        host = new Host(new HostOptions
        {
            Assets = new ShippedBundle(new()
            {
                ["assets/abbundlesource/xq_data_gde"] = """{"AdShop": [{"id": 0, "reward_content_id": [1], "reward_num": [100]}]}""",
            }),
        });
        var shop = VZ_GameAdShopManager.Instance;
        Assert.Equal(0, shop.giftCount);
        Assert.Equal(0, shop.GetShopCount());
        Assert.False(VZ_GDEDataManagerEx.GotData());
        Assert.Single(host.Log.Lines, line => line.Text.StartsWith("[GameData]", StringComparison.Ordinal));

        ShippedBundle.Arrive(host);

        Assert.Equal(1, shop.giftCount);
        Assert.Equal([100], shop.GetShopInfo(0)!.ShopInfo.ItemCount);
        Assert.True(VZ_GDEDataManagerEx.GotData());
    }

    [Fact]
    public void ABrokenFileIsLoggedAndCountsAsNone()
    {
        host = new Host(new HostOptions { Assets = new ShippedBundle(new() { ["assets/abbundlesource/xq_data_gde"] = "{\"Item\": [" }) });
        ShippedBundle.Arrive(host);

        Assert.Empty(VZ_GameItemManager.Instance.ItemDic);
        Assert.Empty(VZ_GameItemManager.Instance.ItemDic);
        Assert.False(VZ_GDEDataManagerEx.GotData());
        Assert.Single(host.Log.Lines, line => line.Text.StartsWith("[GameData] ", StringComparison.Ordinal) && !line.Text.EndsWith("yet", StringComparison.Ordinal));
    }

    [Fact]
    public void RowsKeepTheirOrderAndTheFirstOfAnIdStays()
    {
        VZ_GDEDataManagerEx.Load("""
            {"Comic": [
              {"id": 5, "level": 1, "location": "map", "path": "first"},
              {"id": 2, "level": 1, "location": "map", "path": "second"},
              {"id": 5, "path": "again"},
              {"id": "seven"}
            ]}
            """);
        var comics = VZ_GameComicManager.Instance;

        Assert.Equal([5, 2], comics.ComicDic.Select(comic => comic.Id));
        Assert.Equal("first", comics.GetComicByLevelAndLocation(1, "map")?.Path);
        Assert.Equal("first", comics.GetComicById(5)?.Path);
        Assert.Null(comics.GetComicById(7));
    }

    [Fact]
    public void ASchemaThatTheFileLacksIsEmpty()
    {
        VZ_GDEDataManagerEx.Load("{}");

        Assert.Empty(VZ_GameShopManager.Instance.ItemDic);
        Assert.Null(VZ_GameShopManager.Instance.GetShopItem(3));
        Assert.Contains(host.Log.Lines, line => line.Text == "error GetShopItem: 3");
    }

    [Fact]
    public void PicturesOfItemsComeFromTheCatalogue()
    {
        host = new Host(new HostOptions
        {
            Assets = new ShippedBundle(new()
            {
                ["assets/abbundlesource/gameitem/gameitem"] = """{"ItemList": [{"ItemId": 501, "ItemImage": "rocket"}], "SpriteList": ["Dollar_EN"]}""",
            }),
        });
        Assert.Null(VZ_GameItemManager.Instance.GetItemSprite(501));

        ShippedBundle.Arrive(host);

        Assert.Equal("rocket", VZ_GameItemManager.Instance.GetItemSprite(501)?.Name);
        Assert.Equal("Dollar_EN", VZ_GameItemManager.Instance.GetItemSprite("Dollar_EN")?.Name);
        Assert.Null(VZ_GameItemManager.Instance.GetItemSprite(502));
        Assert.Contains(host.Log.Lines, line => line.Text == "item is no exist in gameitem asset, itemid is 502");
    }
}
