/// <summary>Lets a canvas match the side of the screen that is the scarcer one.</summary>
public sealed class QZ_SingleUICanvas : Component
{
    protected override void HandleCreated()
    {
        var screen = Host.Current.Screen;
        if (Get<CanvasScaler>() is { } scaler)
            scaler.Match = scaler.ReferenceSize.Y * screen.Width < scaler.ReferenceSize.X * screen.Height ? 0 : 1;
    }
}
