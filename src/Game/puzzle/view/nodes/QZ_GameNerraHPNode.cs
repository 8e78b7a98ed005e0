/*
 * Shows a node by the hit points its model holds at the moment of each call. Reset, DoHurt and
 * DoPop all lead to SetHPScene, which takes its picture from GetCurrentHPTexture; the two hits
 * also play the effect that GetPoppingEffName picks.
 */
using TamselFramework;

/// <summary>A node whose picture shows its hit points.</summary>
public class QZ_GameNerraHPNode : QZ_GameNerraNode
{
    protected const float EffectTime = 5;

    /// <summary>From one point up.</summary>
    public IReadOnlyList<Sprite?> HPTextures = [];

    /// <summary>By the points that are left.</summary>
    public IReadOnlyList<string> PopEffectName = [];

    public IReadOnlyList<string> ClickEffectName = [];
    public ClipPlayer? ClickAni;

    /// <summary>Shown without hit points.</summary>
    public Sprite? TargetSprite;

    public string ClickEvent = "";
    public string WindEvent = "";
    public string HurtEvent = "";
    public string PopEvent = "";

    /// <summary>
    /// Read from the model each time, and 0 once the view has no node.
    /// </summary>
    protected int HP => NodeInstance?.HitPoint ?? 0;

    public override void Reset()
    {
        base.Reset();
        SetHPScene();
    }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        PlaySound(HurtEvent);
        OnHPDown();
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        PlaySound(PopEvent);
        // Comes before base.DoPop, whose finish callback may end the node, after which HP would
        // read 0.
        OnHPDown();
        base.DoPop(popMethod, finish);
    }

    public override void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType == InfluenceType.Wind)
        {
            PlaySound(WindEvent);
            base.DoInfluenceAni(influPara);
        }
        if (influPara.InfluType != InfluenceType.Click)
            return;
        // A click does not reach the base, so ClickEvent replaces the usual tap sound.
        PlaySound(ClickEvent);
        if (HP > 0 && ClickEffectName.Count >= HP)
            QZ_GameNerraEffect.PlayEffect(ClickEffectName[HP - 1], Object.WorldPosition, EffectTime, 1);
        ClickAni?.Play();
    }

    public virtual void SetHPScene()
    {
        if (ImageForAni != null)
            ImageForAni.Sprite = GetCurrentHPTexture();
    }

    /// <summary>
    /// Points beyond the list show its last picture: with three pictures, 5 points give index 2 and
    /// 1 point gives index 0.
    /// </summary>
    public virtual Sprite? GetCurrentHPTexture() => HP <= 0 ? TargetSprite ?? HPTextures[0] : HPTextures[Math.Min(HP, HPTextures.Count) - 1];

    /// <summary>
    /// With two names, 1 point left gives index 1, none left index 0, and 2 or more no effect.
    /// </summary>
    public virtual string GetPoppingEffName() =>
        PopEffectName.Count == 0 || HP >= PopEffectName.Count ? "" : PopEffectName[Math.Max(HP, 0)];

    public virtual void OnHPDown()
    {
        SetHPScene();
        QZ_GameNerraEffect.PlayHPDownEffcet(this, GetPoppingEffName(), EffectTime);
    }

    private static void PlaySound(string name)
    {
        if (name != "")
            VZ_GameSoundManager.Instance?.PlaySFX(name);
    }
}
