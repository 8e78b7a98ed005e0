/// <summary>Moments at which the rules and views ask for an effect, and for which the game has none: each of these shows nothing.</summary>
public static partial class QZ_GameNerraEffect
{
    /// <summary>Two cells begin to trade their nodes.</summary>
    public static void PlaySwapEffect(QZ_GameNerraBlock src, QZ_GameNerraBlock dst) { }

    /// <summary>A node pops that neither merges nor was hit by a colour ball.</summary>
    public static void PlayHighlightEffect(QZ_NerraNodeInstance node) { }

    /// <summary>A rocket goes off.</summary>
    public static void PlayLineLightEffect(QZ_GameNerraNode gameNode) { }

    /// <summary>A rocket with a bomb or a plane sends out its three rows.</summary>
    public static void PlayLineBomEffect(SceneObject bomTrans) { }

    /// <summary>An arc leaves the colour ball.</summary>
    public static void PlayItemAllLineBoltStartEffect(SceneObject nodeItemAllTrans, Vector3 direction) { }

    /// <summary>An arc has hit a tile that it will turn into an item.</summary>
    public static void PlayItemAllItemReadyToPopEffect(QZ_NerraNodeInstance node) { }

    /// <summary>That item has appeared.</summary>
    public static void PlayItemAllItemPopEffect(QZ_NerraNodeInstance node) { }

    /// <summary>The colour ball bursts, and with it a tile that it has hit.</summary>
    public static void PlayItemAllNodePopEffect(QZ_NerraNodeInstance node) { }
}
