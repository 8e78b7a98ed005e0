/// <summary>Times and curves of the interface. The defaults hold for a bare component; the game's own object sets some anew.</summary>
public sealed class VZ_OsgarGlobals : Component
{
    private static readonly PerHost<VZ_OsgarGlobals?> instance = new();

    public bool AutoPlay, EasyItem, EasySkill;

    // Without a curve a motion is even.
    public Curve? defaultUIEnter, defaultUIClose, defaultUIFadeIn, defaultUIFadeOut;
    public Curve? defaultUIScaleIn, defaultUIScaleOut, defaultUI_YEnter, defaultUI_YClose;

    public float lineInTime = 0.3f, lineOutTime = 0.3f;
    public float fadeInTime = 0.3f, fadeOutTime = 0.3f;
    public float scaleInTime = 0.3f, scaleOutTime = 0.3f;
    public float lineIn_YTime = 0.3f, lineOut_YTime = 0.3f;

    public float maskInAlpha = 0.65f, maskInTime = 0.3f;
    public float maskOutAlpha, maskOutDelayTime = 0.2f, maskOutTime = 0.3f;

    /// <summary>From the closing of the curtain to the load of the scene.</summary>
    public float LoadingAnimationDelay = 1;
    public float LoadingSkeletalInDelay = 0.2f, LoadingSkeletalOutDelay = 0.2f;

    /// <summary>The scale from which a popup grows and to which it shrinks.</summary>
    public float UIFadeScale = 0.7f;

    /// <summary>When, within its way out, a shrinking popup begins to fade, and for how long.</summary>
    public float UIFadeScaleDelay = 0.2f, UIFadeScaleTime = 0.1f;

    public float LoginBonusCollectTime = 1;
    public int LoginBonusCollectCount = 7;
    public float AddMoneyNumberChangeTime = 0.4f;
    public int AdSpinTurnToRate = 20;

#nullable disable
    /// <summary>The one created last. <see cref="StartupObjects"/> makes it.</summary>
    public static VZ_OsgarGlobals Instance => instance.Value;
#nullable restore

    protected override void HandleCreated()
    {
        instance.Value = this;
        Host.Current.Scenes.Keep(Object);
    }
}
