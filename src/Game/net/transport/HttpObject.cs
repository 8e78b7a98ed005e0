namespace TamselFramework;

/// <summary>A command in flight.</summary>
internal sealed class HttpObject(string id, string uuid, float timeOut)
{
    public readonly string m_Id = id;
    public readonly string m_UUID = uuid;

    private readonly CancellationTokenSource m_Request = new();
    private float m_Timer = timeOut;
    private volatile bool m_IsDispose;

    /// <summary>A reply has answered it, or its time is up.</summary>
    public bool IsDispose => m_IsDispose;

    public CancellationToken Aborted => m_Request.Token;

    /// <summary>What the worker threads do for it.</summary>
    public Task Work { get; set; } = Task.CompletedTask;

    /// <returns>Whether the time is up; at exactly 0 it is not.</returns>
    public bool CountDown(float seconds) => (m_Timer -= seconds) < 0;

    public void Dispose()
    {
        m_IsDispose = true;
        // Not inside the call: the rest of the request would run on the caller's thread, and under its lock.
        _ = m_Request.CancelAsync();
    }
}
