using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>The push that a blast gives to the tiles around it. It is switched off: no blast has one.</summary>
public sealed class QZ_BlastEffect
{
    private float _externalForceDis;
    private float _externalForceReduceRate;
    private EliminateType _eliminateType;
    private Pattern _pattern;

    public void Init(string name, Pattern pattern, EliminateType eliminateType)
    {
        (_pattern, _eliminateType) = (pattern, eliminateType);
        QZ_EliminateConfiguration.Instance.GetBlastProperty(name, out _externalForceDis, out _externalForceReduceRate);
    }

    /// <summary>Lines draw the tiles beside them along.</summary>
    public bool IsPullBlast() => _pattern is Pattern.LineUp or Pattern.LineDown or Pattern.LineLeft or Pattern.LineRight;

    public bool HaveBlast() => false;
}
