/*
 * Shows a jelly by a looping clip for the layers left, with a shake after each hit that leaves
 * some. Reset and Pop choose the idle clip through SetShowImage, and Pop plays the shake later,
 * over it. The last hit plays its effect and ends the view.
 */
using TamselFramework;

public sealed class QZ_GameStateJelly : QZ_GameNerraState
{
    private const string EffectLayer = "FX_Jelly";
    private const float EffectTime = 2;

    /// <summary>By what is left.</summary>
    private static readonly string[] EFFECT_NAMES = ["FX_Jelly01", "FX_Jelly02", "FX_Jelly03", "FX_Jelly04"];

    public required Skeleton SkeletonAni;

    /// <summary>What the skeleton moves.</summary>
    public required Image MeshRenderer;

    // By strength. Around a cherry the jelly moves in its own way.

    public required string[] IdleAniName;
    public required string[] PopAniName;
    public required string[] IdleAniNameForCherry;
    public required string[] PopAniNameForCherry;

    /// <summary>Seconds from the hit to the shake.</summary>
    public float SkeletalDelayTime = 1;

    /// <summary>
    /// Asked anew whenever a clip starts, so the choice follows the tile that is there at that
    /// moment.
    /// </summary>
    private bool HoldsCherry => logicState?.GetOwnerType() == NodeType.Cherry;

    public override void Reset(int life)
    {
        // SetShowImage only ever hides the image, so a reused view must show it again here.
        MeshRenderer.Enabled = true;
        Object.Scale = Vector3.One;
        SetShowImage(life);
        SkeletonAni.Alpha = BoardAlpha;
    }

    public override void Pop(int param, Callback? popFinish)
    {
        if (param > 0)
            SetShowImage(param);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.JellyPop);
        // The effect is picked by the layers left, 0 to 3, and needs the main view for its layer.
        if (QZ_GameMain.Instance is { } main)
            QZ_GameNerraEffect.PlayEffect(EFFECT_NAMES[Math.Max(param, 0)], main.GetPopEffLayer(EffectLayer), Object.WorldPosition, EffectTime, 1);
        // The new idle clip already shows the smaller jelly while the shake waits.
        if (param > 0)
            After(SkeletalDelayTime, () => SkeletonAni.Play((HoldsCherry ? PopAniNameForCherry : PopAniName)[param - 1]));
        popFinish?.Invoke();
        if (param <= 0)
            OnDead();
    }

    public override void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType == InfluenceType.Click)
            WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.JellyClick);
    }

    protected override void HandleFrame() => SkeletonAni.Alpha = BoardAlpha;

    private void SetShowImage(int life)
    {
        if (life <= 0)
            MeshRenderer.Enabled = false;
        else
            SkeletonAni.Play((HoldsCherry ? IdleAniNameForCherry : IdleAniName)[life - 1]);
    }
}
