using TamselFramework;

/// <summary>
/// The pity counter of each wheel counts the spins since its best cash row was won. With a target of t, the t-th of them is forced.
/// </summary>
public sealed partial class VZ_GameTurnTableManager
{
    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>Whether this spin is forced; then the count begins anew.</summary>
    private static bool TryGetMaxReward(SpinMode mode)
    {
        var coins = VZ_UserItemManager.Instance.GetCount(VZ_UserItem.diamondId);
        if (coins >= VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.SpinCoinLimit).Value)
        {
            ResetMaxCount(mode);
            return false;
        }
        var target = ConstructLowCount(mode);
        if (target <= 0 || Status.GetTurnableMaxDollar(mode) < target - 1)
            return false;
        RangeNextMaxCount(mode);
        ResetMaxCount(mode);
        return true;
    }

    /// <summary>The target, drawn if there is none yet. It stays 0 when the table offers none.</summary>
    private static int ConstructLowCount(SpinMode mode)
    {
        if (Status.GetTurnableLowCount(mode) <= 0)
            RangeNextMaxCount(mode);
        return Status.GetTurnableLowCount(mode);
    }

    /// <summary>Draws the next target. Each of the table's targets comes once before any comes again.</summary>
    private static void RangeNextMaxCount(SpinMode mode)
    {
        if (Status.GetTurnableLowCountList(mode) is not { Count: > 0 } pending)
            return;
        var index = Host.Current.Random.Range(0, pending.Count);
        Status.SetTurnableLowCount(mode, pending[index]);
        GameDebug.LogError(
            $"{LogTag}: SpinMode is {mode}, CurrentCounts is {string.Join(',', pending)}, RandomIndex is {index}, "
            + $"Count is {pending[index]} and will be excluded");
        pending.RemoveAt(index);
        Status.SetTurnableLowCountList(mode, pending);
    }

    private void TryResetMaxCount(SpinMode mode, VZ_GameDataTurnTable? drawn)
    {
        if (drawn != null && drawn == FindBestReward(mode))
            ResetMaxCount(mode);
        else
            AddMaxCount(mode);
    }

    private static void AddMaxCount(SpinMode mode) => Status.SetTurnableMaxDollar(mode, Status.GetTurnableMaxDollar(mode) + 1);

    private static void ResetMaxCount(SpinMode mode) => Status.SetTurnableMaxDollar(mode, 0);
}
