/// <summary>The hint that a video spins the wheel. It comes again after a pause.</summary>
public sealed class VZ_UISpinAdToolTip : Component
{
    public VZ_UISpinAds Parent { get; set; } = null!;

    public void OnToolTipOut() => Parent.ShowToolTipLater();
}
