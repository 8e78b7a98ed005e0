/*
 * Leads to the shop and remembers whether the player went there, which HaveShownDiamondView tells
 * after closing.
 */
using TamselFramework;

/// <summary>A banner for the first pack that leads into the shop.</summary>
public sealed partial class VZ_UIStarterPackTrigger : StorePopup
{
    public const string Panel = "XQ_StarterPackTrigger";

    private bool bShouldShowDiamondView;

    public override void Show()
    {
        base.Show();
        bShouldShowDiamondView = false;
    }

    public void ShowDiamondView()
    {
        // Set before Close, so that code reacting to the closing already reads the right answer.
        bShouldShowDiamondView = true;
        Close();
        MarloEventManager.Instance.Raise(new ShowDiamondEvent(bForce: true));
    }

    public bool HaveShownDiamondView() => bShouldShowDiamondView;
}
