/// <summary>Would advise a boost to players who keep failing. It is switched off: no tip is ever due.</summary>
public sealed class BoostTipsManager : SimpleSingleton<BoostTipsManager>
{
    public int FailedTime { get; private set; }

    public int ConfigFailedTimes => 0;
    public int ConfigLifeCount => 0;
    public int ConfigColdCD => 0;
    public bool CanShowTips => false;
    public int GetRandomEnabledBoost => -1;

    public void Reset() => FailedTime = 0;

    public void AddFailedTime() => FailedTime++;

    /// <summary>The place of an item in the list, or -1.</summary>
    public int CheckBoostItemID(List<int> ids, int id) => ids.IndexOf(id);
}
