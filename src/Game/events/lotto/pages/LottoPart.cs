/// <summary>A part of a lotto page that is shown and closed like a page, and that nothing fills.</summary>
public abstract class LottoPart : Component
{
    public void Show() => Object.Active = true;

    public void Init() { }

    public void Close() => Object.Destroy();
}
