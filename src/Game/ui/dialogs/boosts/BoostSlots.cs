using TamselFramework;

/// <summary>The three slots in which boosts are picked, before a level and after a lost one.</summary>
public sealed partial class BoostSlots : Component
{
    private readonly int[] boosterCount = new int[3];

    public BoostChoice Choice { get; } = new();

    /// <summary>A slot is shut until the level at which its boost opens.</summary>
    public bool HasLocks { get; init; }

    // One of each for a slot

    public List<Button> BoosterButtons { get; } = [];

    /// <summary>The look of a slot that is not picked, and of one that is.</summary>
    public List<SceneObject> BoosterGroups { get; } = [];
    public List<SceneObject> SelectGroups { get; } = [];

    public List<SceneObject> BoosterPlus { get; } = [];
    public List<Text> BoosterCounts { get; } = [];
    public List<SceneObject> BoosterLock { get; } = [];
    public List<TextLocalization> BoosterLockLevel { get; } = [];

    /// <summary>Picks a boost or puts it back; an empty slot leads to the view that sells one.</summary>
    public void Select(int slot)
    {
        if (boosterCount[slot] == 0)
        {
            MarloEventManager.Instance.Raise(new BattleItemViewShowEvent(VZ_UserItem.BoostIds[slot]));
            return;
        }
        Choice[slot] = !Choice[slot];
        (SelectGroups[slot].Active, BoosterGroups[slot].Active) = (Choice[slot], !Choice[slot]);
    }

    /// <summary>Shows what the player holds and has picked.</summary>
    public void Refresh()
    {
        for (var i = 0; i < boosterCount.Length; i++)
        {
            var feature = (int)BoostChoice.ITEM_OpenLevel[i];
            var isOpen = !HasLocks || VZ_OpenLevelManager.Instance.IsOpen(feature);
            BoosterLock[i].Active = !isOpen;
            if (!isOpen && VZ_GameOpenLevelManager.Instance.GetOpenLevelInfo(feature) is { } row)
                BoosterLockLevel[i].SetParam(LocalizParam.Param0, $"{row.LevelInfo.openLevel}", refresh: true);
            // Not its switch Enabled: that one the popup turns off while it waits or leaves.
            BoosterButtons[i].Interactable = isOpen;

            boosterCount[i] = VZ_UserItemManager.Instance.GetCount(VZ_UserItem.BoostIds[i]);
            SelectGroups[i].Active = isOpen && Choice[i];
            BoosterGroups[i].Active = isOpen && !Choice[i];
            BoosterCounts[i].Value = $"{boosterCount[i]}";
            BoosterCounts[i].Object.Active = isOpen && boosterCount[i] != 0;
            BoosterPlus[i].Active = isOpen && boosterCount[i] == 0;
        }
    }
}
