/// <summary>Follows a purchase that failed, and forgets how often that happened.</summary>
public sealed class VZ_UIFailPurchaseView : VZ_UIMoveAnimationView
{
    public override void Show()
    {
        base.Show();
        VZ_UserStatusManager.Instance.SetFailPurchaseCount(0);
        VZ_UserStatusManager.Instance.SetLastFailPurchaseCount(0);
    }
}
