/// <summary>The handle of a puzzle routine.</summary>
public sealed class DrumoCoroutineIndex
{
    internal DrumoCoroutineIndex(IEnumerator<DrumoWaitForSeconds?> routine) => Routine = routine;

    internal IEnumerator<DrumoWaitForSeconds?> Routine { get; }

    /// <summary>Puzzle time from which the next step may run; 0 is the next update.</summary>
    public float executeTime { get; internal set; }
}
