using TamselFramework;
using PuzzleDir = QZ_NerraScene.PuzzleDir;

/// <summary>What swaps show.</summary>
public static partial class QZ_GameNerraEffect
{
    /// <summary>A hand takes the node. The board takes no touch meanwhile.</summary>
    public static SceneObject? PlayUsingExchangeGloveEffect(QZ_GameNerraNode node, float time, float scale)
    {
        QZ_LevelInspectorManager.Instance?.UpdateClickMask(true);
        LogicTimer.Instance.StartTimer(time, static () => QZ_LevelInspectorManager.Instance?.UpdateClickMask(false));
        return PlayEffect("FX_jiaohuanshou", node.Object, node.Object.WorldPosition, time, scale);
    }

    /// <summary>Two colour balls circle into each other. Calls back at the end, or at once without an effect.</summary>
    public static void PlayItemALLALLSwitchAnimation(QZ_NerraBlockInstance srcB, QZ_NerraBlockInstance dstB, Callback cb)
    {
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.LightningLightningCombo);
        var dir = QZ_NerraDirUtility.GetDir(srcB, dstB);
        var name = "FX_FiveFive_SwitchAnim_" + dir;
        var place = (dir is PuzzleDir.Left or PuzzleDir.Up ? dstB : srcB).SceneBlock.Object.WorldPosition;
        VZ_GameUtility.PlayPooledAutoNew(
            name, QZ_GameMain.Instance!.GetPopEffLayer(name), place, Vector3.One, Vector3.Zero, cb,
            QZ_EliminateConfiguration.Instance.ItemAllEffectProperty.ALLALLSwitchTime);
    }

    /// <summary>In the middle between the two, of which this is the right one.</summary>
    public static void PlayItemAllAllPopEffect(SceneObject effectTrans) =>
        PlayEffect("FX_FivePOP_FivePOP_guangxiao", effectTrans.WorldPosition + GetBlockWorldSize(effectTrans.Parent!, -1, 0), 5, 1);

    /// <summary>A rocket and a bomb trade places.</summary>
    public static void PlayLineBomEffect(QZ_NerraBlockInstance srcBlock, QZ_NerraBlockInstance dstBlock)
    {
        var isUpright = QZ_NerraDirUtility.GetDir(srcBlock, dstBlock) is PuzzleDir.Down or PuzzleDir.Up;
        PlayEffect(isUpright ? "FX_BomLine_jiaohuan_sx" : "FX_BomLine_jiaohuan_zy", dstBlock.SceneBlock.Object.WorldPosition, 3, 1);
    }
}
