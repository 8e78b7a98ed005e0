/*
 * Shows a chain as one picture for each strength, and counts it through QZ_GameStateChain.Report
 * when none is left.
 */
using TamselFramework;

public sealed class QZ_GameStateChain2 : QZ_GameNerraState
{
    /// <summary>By strength.</summary>
    public required IReadOnlyList<Sprite?> SpriteList;

    public override void Reset(int life)
    {
        // A strength beyond the list leaves the picture as it is.
        if (life <= 0)
            OnDead();
        else if (life <= SpriteList.Count)
            image!.Sprite = SpriteList[life - 1];
    }

    public override void Pop(int param, Callback? popFinish)
    {
        // Held because Reset may end the view before Report.
        var state = logicState!;
        QZ_GameNerraEffect.PlayChain2Effect(this, param);
        VZ_GameSoundManager.Instance?.PlaySFX("Vine_Torn");
        Reset(param);
        if (param <= 0)
            QZ_GameStateChain.Report(QZ_GameTargetType.Chain2, state);
    }
}
