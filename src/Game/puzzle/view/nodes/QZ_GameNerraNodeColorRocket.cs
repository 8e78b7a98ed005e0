using TamselFramework;

/// <summary>Shows a pane for each colour that still has to hit it. With the last one it takes off.</summary>
public sealed class QZ_GameNerraNodeColorRocket : QZ_GameNerraNode
{
    public IReadOnlyList<Sprite?> ColorSprites = [];
    public IReadOnlyList<Image> ColorSlots = [];

    public override void Reset()
    {
        base.Reset();
        foreach (var slot in ColorSlots)
            slot.Object.Active = true;
    }

    public override void DoHurt(QZ_NerraPoppingMethod popMethod)
    {
        QZ_GameNerraEffect.PlayEffect("FX_BrokeGlass", Object.WorldPosition, 1, 1);
        VZ_GameSoundManager.Instance?.PlaySFX("RobotPop");
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        SetDeadAnim(TakeOff);
        base.DoPop(popMethod, finish);
    }

    private void TakeOff(Callback finish)
    {
        const float height = 18, time = 0.8f;
        Object.SetParent(QZ_GameMain.Instance!.ShadowLayer);
        QZ_GameNerraEffect.PlayEffect("FX_SuperGunSmoke", Object.WorldPosition, 1, 1);
        VZ_GameSoundManager.Instance?.PlaySFX("Big_Rocket");
        Object.MoveBy(new Vector3(0, height, 0), time).Ease(Ease.InCubic).OnComplete(() => finish());
    }

    /// <summary>A colour of None hides its pane until the view is used again.</summary>
    public void RefreshColors(IReadOnlyList<NodeValue> colors)
    {
        for (var i = 0; i < colors.Count; i++)
            if (colors[i] == NodeValue.None)
                ColorSlots[i].Object.Active = false;
            else
                ColorSlots[i].Sprite = ColorSprites[(int)colors[i]];
    }
}
