/// <summary>Gives a canvas that matches the height the true shape of a screen taller than 9 to 16.</summary>
public sealed class VZ_IphoneXFix : Component
{
    protected override void HandleCreated()
    {
        var screen = Host.Current.Screen;
        if (Get<CanvasScaler>() is { Match: > 0.9f } scaler && screen.Width * 1920 < screen.Height * 1080)
            scaler.ReferenceSize = new Vector2(1080, screen.Height * 1080 / screen.Width);
    }
}
