/// <summary>The powers that a player uses during a level. None can be armed yet.</summary>
public sealed class QZ_NerraPowerManager
{
    public ExchangeGloveStatus GloveStatus { get; set; } = ExchangeGloveStatus.Idle;

    /// <summary>Takes up a power; false when it can't be.</summary>
    public bool TryPreparePower(QZ_NerraBoard board, EPowerType power) => false;

    /// <summary>Uses the armed power on a cell; false when it stays armed.</summary>
    public bool TryUsePuzzleItem(EPowerType power, QZ_NerraBlockInstance block) => true;

    public void RemoveMaskEffect() { }

    public void HideExchangeGloveEffect(QZ_NerraBlockInstance? source) { }

    public void DoUseExchangeGlove() { }
}
