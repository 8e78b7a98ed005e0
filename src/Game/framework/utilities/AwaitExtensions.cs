using System.Runtime.CompilerServices;

/// <summary>Lets a task wait with <c>await timeSpan</c>. It goes on by the clock of the tasks, not in a frame.</summary>
public static class AwaitExtensions
{
    public static TaskAwaiter GetAwaiter(this TimeSpan timeSpan) => Task.Delay(timeSpan).GetAwaiter();
}
