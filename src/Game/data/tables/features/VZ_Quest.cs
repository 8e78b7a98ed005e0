/*
 * Stores a quest's source items, their counts, its bonus and the time from which it can show, and
 * carries these four fields through an archive in either direction.
 */
using TamselFramework;

/// <summary>A quest in the player's hands, kept in their record.</summary>
public sealed class VZ_Quest
{
    public VZ_Quest() { }

    /// <param name="canShowTicks">0 for now.</param>
    public VZ_Quest(IEnumerable<int> ids, IEnumerable<int> counts, int bonus, long canShowTicks)
    {
        Source = [.. ids];
        SourceCount = [.. counts];
        Bonus = bonus;
        this.canShowTicks = canShowTicks == 0 ? UnbiasedTime.Instance.Now.Ticks : canShowTicks;
    }

    /// <summary>Item ids.</summary>
    public List<int> Source = [];

    public List<int> SourceCount = [];
    public int Bonus;

    /// <summary>Local time.</summary>
    public long canShowTicks;

    public void Serialize(IArchive archive)
    {
        // An archive that is neither sending nor receiving leaves the quest untouched.
        if (!archive.IsSending() && !archive.IsReceiving())
            return;
        // The lists go in without ref, so receiving can only fill them in place, while the numbers
        // below can be overwritten.
        archive.DoSomething("Source", Source);
        archive.DoSomething("SourceCount", SourceCount);
        archive.DoSomething("Bonus", ref Bonus);
        archive.DoSomething("canShowTicks", ref canShowTicks);
    }
}
