/// <summary>Tells the other components of its object that it was clicked, without a <see cref="Button"/>.</summary>
public sealed class L2Button : Component, IPointerUp
{
    public void HandlePointerUp(PointerEvent e)
    {
        if (Host.Current.Input.FrontMost(e.Position) != Object)
            return;
        foreach (var component in Object.Components)
            (component as IClicked)?.OnClick();
    }

    /// <summary>A component that wants to hear of it.</summary>
    public interface IClicked
    {
        void OnClick();
    }
}
