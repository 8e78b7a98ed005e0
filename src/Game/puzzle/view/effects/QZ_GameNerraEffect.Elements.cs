/// <summary>What layers show when they are hit.</summary>
public static partial class QZ_GameNerraEffect
{
    private const float BreakTime = 5;

    /// <param name="state">The strength that is left.</param>
    public static void PlayChainEffect(QZ_GameNerraState gamePuzzleState, int state) =>
        PlayBreak(gamePuzzleState, state, "FX_chain_Animation_01", "FX_chain_Animation_02");

    /// <param name="state">The strength that is left.</param>
    public static void PlayChain2Effect(QZ_GameNerraState gamePuzzleState, int state) =>
        PlayBreak(gamePuzzleState, state, "FX_ice_02", "FX_ice_01");

    /// <summary>Grass springs up on a cell.</summary>
    public static void PlayGrassEffect(QZ_NerraBlockInstance block)
    {
        const float time = 1;
        var name = Host.Current.Random.Range(0, 2) == 1 ? "FX_Grass_Animation_V" : "FX_Grass_Animation_H";
        if (QZ_GameMain.QZ_GameNerraScene?.GetGridLayer("BlockStatusLayer") is { } layer)
            PlayEffect(name, layer, block.SceneBlock.Object.WorldPosition, time, 1)?.GetInChildren<Skeleton>()?.Play("animation");
    }

    private static void PlayBreak(QZ_GameNerraState view, int left, string tear, string end)
    {
        if (left < 2)
            PlayEffect(left == 1 ? tear : end, view.Object.WorldPosition, BreakTime, 1);
    }
}
