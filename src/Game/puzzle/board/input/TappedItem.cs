/*
 * Picks a pop group from the types of the tapped item and its strongest neighbour, and returns it
 * for the caller to test and pop. The animation event and the gun's trigger happen here already,
 * before the caller asks CanPop.
 */
using Quarvel.UI;
using TamselFramework;
using static NodeType;

/// <summary>What a tapped item does: it goes off alone, or together with the strongest item beside it.</summary>
public static class TappedItem
{
    public static QZ_NerraPopGroup ChooseGroup(QZ_NerraBlockInstance cell, QZ_NerraNodeInstance item)
    {
        if (QZ_NerraPopGroupChanger.FindHighestItemNeighbor(cell, false) is not { StayingNode: { } partner } beside)
            return new QZ_NerraPopGroupClickDrumo(item, cell);

        if (item.Type is SuperGun or All && partner.Type is SuperGun or All)
            MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnCharAnimEvent(QZ_NerraHUD.BIG_ITEM, false));
        // Order matters: a ball with a super gun would also fit the two general ball cases, so its
        // own cases come first. Two balls or two guns fit none and reach GoTogether.
        switch (item, partner)
        {
            case (QZ_NerraItemNodeAll ball, QZ_NerraItemNodeSuperGun gun):
                gun.TriggerSuperItem(All, cell);
                return new QZ_NerraPopGroupAllChanger(ball, null, cell);
            case (QZ_NerraItemNodeSuperGun gun, QZ_NerraItemNodeAll ball):
                gun.TriggerSuperItem(All, cell);
                return new QZ_NerraPopGroupAllChanger(ball, null, beside);
            case (QZ_NerraItemNodeAll ball, not QZ_NerraItemNodeAll):
                return new QZ_NerraPopGroupAllChanger(ball, beside, beside);
            case (not QZ_NerraItemNodeAll, QZ_NerraItemNodeAll ball):
                return new QZ_NerraPopGroupAllChanger(ball, cell, beside);
        }

        return QZ_NerraPopGroupItemMerge.GoTogether(partner, item) ? new QZ_NerraPopGroupItemMerge(partner, item) : new QZ_NerraPopGroupClickDrumo(item, cell);
    }
}
