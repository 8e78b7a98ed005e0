/// <summary>A step of an <see cref="ActionSequence"/> that hands <paramref name="callback"/> to a tween as its completion.</summary>
public delegate void PendingTweenActionFunc(Action callback);
