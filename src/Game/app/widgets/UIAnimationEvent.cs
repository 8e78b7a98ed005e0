/// <summary>Takes the events of clips for which nothing is to be done.</summary>
public sealed class UIAnimationEvent : Component
{
    public void FireLuaEvent(string eventName) { }
}
