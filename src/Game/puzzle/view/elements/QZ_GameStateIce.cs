using TamselFramework;

public sealed class QZ_GameStateIce : QZ_GameNerraState
{
    private const float EffectTime = 5;

    /// <summary>By the layers that are left.</summary>
    private static readonly string[] EFFECT_NAMES = ["FX_Ice_Animation_02", "FX_Ice_Animation_01"];

    /// <summary>By layers.</summary>
    public required Sprite?[] ShowImage;

    private Canvas Layer => field ??= Get<Canvas>()!;

    public override void Reset(int life)
    {
        Object.Scale = Vector3.One;
        image!.Sprite = ShowImage[life - 1];
    }

    public override void Pop(int param, Callback? popFinish)
    {
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PopIce);
        if (param > 0)
            image!.Sprite = ShowImage[param - 1];
        QZ_GameNerraEffect.PlayEffect(EFFECT_NAMES[Math.Max(param, 0)], Object.Parent!, Object.WorldPosition, EffectTime, 1);
        popFinish?.Invoke();
        if (param <= 0)
            OnDead();
    }

    /// <summary>A tile is seen through the ice. What stands fast keeps hits off it, so it stands on the ice.</summary>
    protected override void HandleFrame()
    {
        var kind = logicState?.GetOwnerType() ?? NodeType.None;
        var isUnderneath = kind != NodeType.None && !QZ_NodeFactory.GetNodeBasicProp(kind).CanDrop;
        Layer.Order = isUnderneath ? 0 : QZ_GameNerraBoard.CoverOrder;
    }
}
