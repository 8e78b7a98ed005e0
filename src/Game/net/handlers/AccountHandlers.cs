/*
 * Applies the replies about the player's identity, social link, portrait, notices and purchases to
 * the status and social records. NetworkHandler.Execute calls OnSuccess or OnFailure first and
 * then Always, so what stands in Always also runs after an error or a time-out. Handlers without a
 * body only log a failure. FetchUDIDHandler.Become is shared, since both a fetched id and a linked
 * account can give the player a new identity.
 */
using TamselFramework;

// The player's id, name, portrait and link to the social network; notices and purchases.

public sealed class FetchDIDHandler : NetworkHandler<FetchDIDCmd>;
public sealed class FetchServerTimeHandler : NetworkHandler<FetchServerTimeCmd>;
public sealed class ChangeNameHandler : NetworkHandler<ChangeNameCmd>;
public sealed class LinkToSocialHandler : NetworkHandler<LinkToSocialCmd>;

public sealed class FetchUDIDHandler : NetworkHandler<FetchUDIDCmd>
{
    /// <summary>Until the player has a name, the id serves as one.</summary>
    internal static void Become(string userId)
    {
        Status.SetCurrentUserId(userId);
        // Id "1234" gives the name "K1234". This overwrites the name held so far, until
        // FetchUserInfoHandler sets the one from the server.
        Status.SetName("K" + userId);
    }

    protected override void OnSuccess(FetchUDIDCmd cmd) => Become(cmd.UDID);
}

public sealed class FetchUserInfoHandler : NetworkHandler<FetchUserInfoCmd>
{
    protected override void OnSuccess(FetchUserInfoCmd cmd) => Status.SetName(cmd.Name);

    protected override void Always(FetchUserInfoCmd cmd) => RefreshFacebookWhenLoggedIn();
}

public sealed class ChangePortraitHandler : NetworkHandler<ChangePortraitCmd>
{
    /// <summary>
    /// Ends the pending call after a failure too, whereas UploadAllUserDatasHandler does so only on
    /// success.
    /// </summary>
    protected override void Always(ChangePortraitCmd cmd) => Network.EndNeedCallCmd(CmdType.ChangePortrait);
}

public sealed class LinkFromSocialHandler : NetworkHandler<LinkFromSocialCmd>
{
    protected override void OnSuccess(LinkFromSocialCmd cmd)
    {
        if (cmd.UDID != "")
        {
            FetchUDIDHandler.Become(cmd.UDID);
            // The cached friend details were gathered under the previous id, so they are dropped
            // with it.
            Social.FriendInfoDic.Clear();
            return;
        }

        // The server knows no user for this account, so it becomes this player's.
        Network.LinkToSocial();
        // Only a reward state of 0 starts the processing, so linking again after that state has
        // changed does not repeat it.
        if (Status.GetFacebookReward() == 0)
            Status.ProcessFacebookReward();
    }

    protected override void Always(LinkFromSocialCmd cmd) => RefreshFacebook();
}

public sealed class FetchNoticeHandler : NetworkHandler<FetchNoticeCmd>
{
    protected override void OnSuccess(FetchNoticeCmd cmd)
    {
        Social.AddNotices(cmd.Data);
        Social.Save();
    }
}

public sealed class PurchaseItemHandler : NetworkHandler<PurchaseItemCmd>
{
    protected override void OnSuccess(PurchaseItemCmd cmd)
    {
        // Result 0 verifies the receipt, and 1 to 3 fail it and start a refund. With another
        // value, or when the call itself fails, the receipt keeps its state.
        if (cmd.verified == 0)
            Social.SetIAPState(cmd.ReceiptId, IAPData.IAPState.Verified);
        else if (cmd.verified is >= 1 and <= 3)
        {
            Social.SetIAPState(cmd.ReceiptId, IAPData.IAPState.Failed);
            VZ_UserSocialManager.Instance.RefundIAP_Pack(cmd.ReceiptId);
        }
    }

    protected override void Always(PurchaseItemCmd cmd) => Social.Save();
}
