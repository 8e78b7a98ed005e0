using System.Collections;
using Quarvel.Air.Analytics;
using TamselFramework;
using static TamselFramework.VZ_FacebookUtility;

/// <summary>The login at the social network, and what follows it: the cloud save, the reward, and the share or request that it was for.</summary>
public sealed partial class VZ_NetworkHost
{
    private const float LoginPause = 10, ChoiceDelay = 0.5f;
    private const int FirstLoginCoins = 100, RewardPaid = 2;

    private bool bCanLogIn = true;
    private bool bFinishLogInProgress;
    private FacebookLogInPlace currentPlace;

    /// <summary>The world that was named with the running login, else -1.</summary>
    public int pendingWorld { get; private set; } = -1;

    /// <summary>How many queries about the player, the friends, their requests and the permissions are under way.</summary>
    public int currentProcesses { get; private set; }

    /// <summary>Whether cloud save, reward and popups of the last login are over.</summary>
    public bool HaveFinishLogIn() => bFinishLogInProgress;

    /// <summary>For ten seconds after a login has begun, no other does.</summary>
    public void LoginWithFB(FacebookLogInPlace place, int world)
    {
        if (bCanLogIn)
        {
            (bCanLogIn, currentPlace, pendingWorld) = (false, place, world);
            LogInWithDefaultPermission(HandleFBLoginResult);
        }
        EngineTimer.Start(this, LoginPause, () => bCanLogIn = true);
    }

    /// <summary>The stored id stays, and with it the cloud save.</summary>
    public void LogoutFB()
    {
        LogOut();
        Social.CurrentFriendList.Clear();
        Social.CurrentFriendDictionary.Clear();
        Social.PendingFriendList.Clear();
        Social.RequestsList.Clear();
        Social.FriendProgress.Clear();
    }

    public void BindToFBAccount()
    {
        if (Status.UidExsits() && VZ_SocialUtility.FaccbookIdExsits)
            LinkToSocial();
    }

    public void FacebookProcesses()
    {
        GetSelfInformation();
        FacebookReadRequests();
    }

    public void GetSelfInformation() => GetBasicSelfInfo(Counted(HandleFBGetSelfInformation));

    /// <summary>After a login. In a level the choice is left to the map, which makes it on the next visit.</summary>
    public IEnumerator crUploadAllUserData()
    {
        bHaveFetchedData = false;
        Bus.Raise(new BlockUserInput(true));
        UploadAllUserData(false);
        while (!bHaveFetchedData)
            yield return null;
        Bus.Raise(new BlockUserInput(false));
        yield return Wait.Seconds(ChoiceDelay);

        if (HaveRemoteData() && VZ_SceneBase.CurrentScene is { SceneType: ESceneType.GameLoading } map && map.IsAlive())
            AutoChooseData();
        if (Status.GetFacebookReward() == 0)
            PayFirstLogin();
        while (VZ_SceneBase.CurrentSceneWithCommonPopups is { } scene && scene.IsAlive() && scene.HaveMessage())
            yield return null;
        bFinishLogInProgress = true;
    }

    private static void PayFirstLogin()
    {
        using (new HeldSaves())
        {
            Status.SetFacebookReward(RewardPaid);
            VZ_UserItemManager.Instance.AddItem(VZ_UserItem.diamondId, FirstLoginCoins);
        }
        Bus.Raise(new ShowRewardEvent(VZ_UserItem.diamondId, FirstLoginCoins));
        Bus.Raise(new ResourceUpdateEvent());
    }

    /// <summary>Counts a query in <see cref="currentProcesses"/> until its result comes, whatever that is.</summary>
    private Action<FacebookResult> Counted(Action<FacebookResult> handler)
    {
        currentProcesses++;
        return result =>
        {
            currentProcesses--;
            handler(result);
        };
    }

    private void HandleFBLoginResult(FacebookResult result)
    {
        var place = currentPlace;
        (currentPlace, pendingWorld) = (FacebookLogInPlace.None, -1);
        if (!ResultValid(result) || result.TokenUserId is null)
        {
            if (place == FacebookLogInPlace.Share)
                Bus.Raise(new ShareFinishedEvent(currentShareMode));
            return;
        }

        Status.SetCurrentUserFBId(result.TokenUserId);
        bFinishLogInProgress = false;
        StartRoutine(crUploadAllUserData());
        Bus.Raise(new FacebookLogInEvent());
        QZ_AnalyticsUtility.UserStatus();
        if (Status.GetFacebookBindTick() == 0)
            Status.SetFacebookBindTick(UnbiasedTime.Instance.Now.Ticks);
        if (place == FacebookLogInPlace.None)
            FacebookProcesses();
        else
            StartRoutine(crFacebookProcesses(place));
    }

    private IEnumerator crFacebookProcesses(FacebookLogInPlace place)
    {
        FacebookProcesses();
        while (currentProcesses > 0)
            yield return null;
        while (!HaveFinishLogIn())
            yield return null;
        if (!IsLoggedIn)
            yield break;

        if (place == FacebookLogInPlace.Share)
            TryToPostFeed();
        else if (place == FacebookLogInPlace.SendStamina)
            Bus.Raise(new ShowSendStaminaEvent());
        else if (place == FacebookLogInPlace.AskForStamina)
            Bus.Raise(new ShowAskForStaminaEvent());
    }

    /// <summary>What the reply leaves out stays as it is stored.</summary>
    private void HandleFBGetSelfInformation(FacebookResult result)
    {
        if (!ResultValid(result))
            return;
        var self = result.ReadReply();
        if (self.At("name").Text() is { } name && name != Status.GetName())
            Status.SetName(name);
        if (self.At("email").Text() is { } email)
            Status.SetFacebookEmail(email);
        if (SocialUser.GetImageURL(self) is { } picture)
            Status.SetIconUrl(picture);
        UploadAllUserData(false);
        StartRoutine(crTryToSetQuenBrelScore());
    }
}
