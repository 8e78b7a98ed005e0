/// <summary>The base of most views and scene controllers.</summary>
public abstract class VZ_BehaviourEx : Component
{
    public void Assert(bool cond) { }

    public void Assert(bool cond, string format, params object?[] args) { }

    public void EngineLog(string format, params object?[] args) { }

    /// <summary>Never: a desktop has no such key.</summary>
    public bool IsAndroidHomePressed() => false;

    /// <summary>Whether the back key, Escape, went down in this frame.</summary>
    public bool IsAndroidReturnPressed() => Host.Current.Input.BackPressed;
}
