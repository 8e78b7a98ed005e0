/// <summary>A step of an <see cref="ActionSequence"/>. It calls <paramref name="callback"/> once, when it is done.</summary>
public delegate void PendingActionFunc(TamselFramework.Callback callback);
