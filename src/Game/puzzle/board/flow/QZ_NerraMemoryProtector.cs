/// <summary>Notices in the log when the particle memory has run over.</summary>
public sealed class QZ_NerraMemoryProtector : SimpleSingleton<QZ_NerraMemoryProtector>
{
    public const string LOG = "Overflow in memory allocator";

    public bool MemoryOverflow;

    /// <summary>
    /// Pair each call with StopCheckLog; a second start would run the handler twice for each line.
    /// </summary>
    public void StartCheckLog() => Host.Current.Log.Written += CheckLog;

    public void StopCheckLog() => Host.Current.Log.Written -= CheckLog;

    public void Reset() => MemoryOverflow = false;

    private void CheckLog(LogLine line)
    {
        if (line.Kind != LogKind.Error || !line.Text.Contains(LOG))
            return;
        // Logged as an error itself, so its text must not contain LOG, or the handler could set
        // itself off again.
        Host.Current.Log.Error("HookLog:memoryOverflow CompactParticleSystem will not Decompression");
        MemoryOverflow = true;
    }
}
