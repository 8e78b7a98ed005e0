// The player's progress on the server. The fetches of stars, items, kitchen and allies have no handler.

public sealed class UploadAllUserDatasHandler : NetworkHandler<UploadAllUserDatasCmd>
{
    /// <summary>
    /// A failed upload does not end the pending call, so the call stays marked as needed.
    /// </summary>
    protected override void OnSuccess(UploadAllUserDatasCmd cmd) => Network.EndNeedCallCmd(CmdType.UploadData);
}

public sealed class FetchAllUserDatasHandler : NetworkHandler<FetchAllUserDatasCmd>
{
    protected override void OnSuccess(FetchAllUserDatasCmd cmd)
    {
        // The hold lasts until the method returns, so it spans all three changes below. It is also
        // released when one of them throws.
        using var saves = new HeldSaves();
        Status.SetIconData(cmd.IconData);
        Status.TryToSetClearedLevel(cmd.Progress);
        // DataJson carries the rest of the progress, which AllUserDatas spreads over the records
        // it belongs to.
        AllUserDatas.Apply(cmd.DataJson);
    }
}

public sealed class FetchMainLevleHandler : NetworkHandler<FetchMainLevleCmd>
{
    /// <summary>
    /// Goes through the same method as the two combined fetches, FetchAllUserDatas and
    /// FetchUserStatus, so a cleared level is judged alike whichever reply brings it.
    /// </summary>
    protected override void OnSuccess(FetchMainLevleCmd cmd) => Status.TryToSetClearedLevel(cmd.Progress);
}

public sealed class FetchUnlockWorldHandler : NetworkHandler<FetchUnlockWorldCmd>
{
    protected override void OnSuccess(FetchUnlockWorldCmd cmd) => Status.TryToSetUnlockWorld(cmd.UnlockWorld);
}

public sealed class FetchStarRewardIDHandler : NetworkHandler<FetchStarRewardIDCmd>
{
    /// <summary>
    /// The TryTo methods leave it to the status manager whether the server's value is taken, while
    /// the two kitchen values below are set directly.
    /// </summary>
    protected override void OnSuccess(FetchStarRewardIDCmd cmd) => Status.TryToGainStarReward(cmd.StarRewardID);
}

public sealed class FetchKitchenUnlockIndexHandler : NetworkHandler<FetchKitchenUnlockIndexCmd>
{
    protected override void OnSuccess(FetchKitchenUnlockIndexCmd cmd) => Status.SetKitchenUnlockIndex(cmd.KitchenUnlockIndex);
}

public sealed class FetchKitchenStoreUnlockTimesHandler : NetworkHandler<FetchKitchenStoreUnlockTimesCmd>
{
    protected override void OnSuccess(FetchKitchenStoreUnlockTimesCmd cmd) => Status.SetKitchenStoreUnlockTimes(cmd.KitchenStoreUnlockTimes);
}

/// <summary>
/// One reply does the work of the five single fetches above, through the same five status methods.
/// A change to how one of these values is applied has to be made in both places.
/// </summary>
public sealed class FetchUserStatusHandler : NetworkHandler<FetchUserStatusCmd>
{
    protected override void OnSuccess(FetchUserStatusCmd cmd)
    {
        Status.TryToSetClearedLevel(cmd.Progress);
        Status.TryToSetUnlockWorld(cmd.UnlockWorld);
        Status.TryToGainStarReward(cmd.StarRewardID);
        Status.SetKitchenUnlockIndex(cmd.KitchenUnlockIndex);
        Status.SetKitchenStoreUnlockTimes(cmd.KitchenStoreUnlockTimes);
    }
}

/// <summary>
/// The handlers from here on have no body, but they are needed: without one, GetHandler would log a
/// missing handler for the reply and return null. With one, Execute still reads the reply and logs
/// an error code. RegisterAll finds them by reflection, so a new handler needs no entry in a list,
/// only a parameterless constructor.
/// </summary>
public sealed class UploadCookingBeginsHandler : NetworkHandler<UploadCookingBeginsCmd>;
public sealed class UploadKitchenStoreUnlockTimesHandler : NetworkHandler<UploadKitchenStoreUnlockTimesCmd>;
public sealed class UploadKitchenUnlockIndexHandler : NetworkHandler<UploadKitchenUnlockIndexCmd>;
public sealed class UploadMainLevleHandler : NetworkHandler<UploadMainLevleCmd>;
public sealed class UploadReadyFoodHandler : NetworkHandler<UploadReadyFoodCmd>;
public sealed class UploadRecipeIdsHandler : NetworkHandler<UploadRecipeIdsCmd>;
public sealed class UploadStarRewardIDHandler : NetworkHandler<UploadStarRewardIDCmd>;
public sealed class UploadUnlockWorldHandler : NetworkHandler<UploadUnlockWorldCmd>;
public sealed class UploadUserAllyHandler : NetworkHandler<UploadUserAllyCmd>;
public sealed class UploadUserAllyExpsHandler : NetworkHandler<UploadUserAllyExpsCmd>;
public sealed class UploadUserAllySkillIndexesHandler : NetworkHandler<UploadUserAllySkillIndexesCmd>;
/// <summary>
/// Reading a reply constructs the command anew, which also copies the chapter rewards from Levels
/// once more. The same holds for the level stars in UploadUserLevelStarNumsHandler.
/// </summary>
public sealed class UploadUserChapterStarRewardHandler : NetworkHandler<UploadUserChapterStarRewardCmd>;
public sealed class UploadUserItemsHandler : NetworkHandler<UploadUserItemsCmd>;
public sealed class UploadUserKitchenHandler : NetworkHandler<UploadUserKitchenCmd>;
public sealed class UploadUserLevelDataHandler : NetworkHandler<UploadUserLevelDataCmd>;
public sealed class UploadUserLevelStarNumsHandler : NetworkHandler<UploadUserLevelStarNumsCmd>;
public sealed class UploadUserRecipeHandler : NetworkHandler<UploadUserRecipeCmd>;
public sealed class UploadUserStatusHandler : NetworkHandler<UploadUserStatusCmd>;
