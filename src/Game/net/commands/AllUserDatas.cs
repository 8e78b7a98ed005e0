using System.Text.Json.Nodes;

/// <summary>The "DataJson" of the two all-data commands: eight values of the player's progress, apart from the cloud save.</summary>
internal static class AllUserDatas
{
    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static VZ_UserLevelData Levels => VZ_UserDataManager.Instance.LevelDataSave;

    private static VZ_UserItemManager Items => VZ_UserItemManager.Instance;

    /// <summary>The stars of all levels that the game has, as far as the player has come.</summary>
    public static int TotalStar => Levels.GetLevelStarCount(0, VZ_GameLevelManager.Instance.GetLevelCount());

    public static string Write() => CompactJson.Write(new JsonObject
    {
        ["UnlockWorld"] = Status.GetUnlockWorld(),
        ["StarRewardID"] = Status.GetGainedStarReward(),
        ["KitchenUnlockIndex"] = Status.GetKitchenUnlockIndex(),
        ["KitchenStoreUnlockTimes"] = Status.GetKitchenStoreUnlockTimes(),
        ["UserLevelStarNums"] = Levels.GetLevelStarNums().ToJsonArray(),
        ["UserChapterStarReward"] = Levels.GetChapterStarReward().ToJsonArray(),
        ["UserItemsKeys"] = Items.GetCurrentUserItems().Keys.ToJsonArray(),
        ["UserItemsValues"] = Items.GetCurrentUserItems().Values.ToJsonArray(),
    });

    /// <summary>Takes all of it or, when a key is missing or can't be read, nothing.</summary>
    public static void Apply(string text)
    {
        var data = JsonReading.Parse(text);
        if (data.At("UnlockWorld").Int() is not { } world
            || data.At("StarRewardID").Int() is not { } starReward
            || data.At("KitchenUnlockIndex").Int() is not { } kitchen
            || data.At("KitchenStoreUnlockTimes").Int() is not { } kitchenStore
            || Numbers("UserLevelStarNums") is not { } stars
            || Numbers("UserChapterStarReward") is not { } chapters
            || Numbers("UserItemsKeys") is not { } itemIds
            || Numbers("UserItemsValues") is not { } itemCounts)
            return;

        Status.SetUnlockWorld(world);
        Status.SetGainedStarReward(starReward);
        Status.SetKitchenUnlockIndex(kitchen);
        Status.SetKitchenStoreUnlockTimes(kitchenStore);
        Levels.SetLevelStarNums(stars);
        Levels.SetChapterStarReward(chapters);
        Items.SetAllItems(itemIds, itemCounts);
        Items.SaveData();
        Levels.Save();

        List<long>? Numbers(string key) => data.At(key).Ints()?.ConvertAll(static number => (long)number);
    }
}
