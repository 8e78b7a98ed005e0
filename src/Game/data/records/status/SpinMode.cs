/// <summary>How a spin of the turntable is paid.</summary>
public enum SpinMode { Start, Normal, Ads, end }
