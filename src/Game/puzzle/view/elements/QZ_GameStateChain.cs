/*
 * Shows a chain of some strength by clips, and counts it for the level's target when it breaks.
 * Reset stores the strength and starts its idle loop; Pop goes through Reset and then lays the pop
 * clip over it, or reports the broken chain.
 */
using TamselFramework;

public sealed class QZ_GameStateChain : QZ_GameNerraState
{
    /// <summary>
    /// Strength left, or -1 before the first Reset, which keeps influences from playing a click
    /// clip.
    /// </summary>
    private int _hp = -1;

    public required Skeleton _skeletonAni;

    // By strength.

    public required string[] _idleAniName;
    public required string[] _clickAniName;
    public required string[] _popAniName;

    public override void Reset(int life)
    {
        _hp = life;
        if (life < 1)
        {
            OnDead();
            return;
        }
        // A strength beyond the list is still stored, but the running clip goes on.
        if (life <= _idleAniName.Length)
            _skeletonAni.Play(_idleAniName[life - 1], loop: true);
        _skeletonAni.Alpha = BoardAlpha;
    }

    public override void Pop(int param, Callback? popFinish)
    {
        // Taken before Reset, which ends the view at strength 0, while Report needs the state
        // afterwards.
        var state = logicState!;
        QZ_GameNerraEffect.PlayChainEffect(this, param);
        VZ_GameSoundManager.Instance?.PlaySFX("ChainClick");
        Reset(param);
        if (param > 0 && param <= _popAniName.Length)
            _skeletonAni.Play(_popAniName[param - 1]);
        else if (param <= 0)
            Report(QZ_GameTargetType.Chain, state);
    }

    public override void DoInfluenceAni(InfluenceParam influPara)
    {
        if (influPara.InfluType is InfluenceType.Click or InfluenceType.Hint or InfluenceType.Wind && _hp > 0 && _hp <= _clickAniName.Length)
            _skeletonAni.Play(_clickAniName[_hp - 1]);
    }

    /// <summary>Counts a broken chain at once, while its target is open.</summary>
    internal static void Report(QZ_GameTargetType target, QZ_NerraState state)
    {
        if (!QZ_GameMain.GetTargetPosition(target, out _))
            return;
        QZ_NerraGameMain.QZ_NerraScene.PreStateTargetPop(target, state);
        QZ_NerraGameMain.QZ_NerraScene.OnStateTargetPop(target, state);
    }

    protected override void HandleFrame() => _skeletonAni.Alpha = BoardAlpha;
}
